import { receiveSavedChange } from '@/entities/profile';
import { apolloClient } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { rememberPlayer } from '@/shared/session';
import { SetUserPasswordDocument } from '../../api/password.federated';
import { PasswordForm } from './PasswordForm';
import { savePassword } from './savePassword';

async function setPassword(password: string): Promise<void> {
  const isSamePlayer = rememberPlayer();
  await savePassword(password, async () => {
    const { data } = await apolloClient.mutate({
      mutation: SetUserPasswordDocument,
      variables: { password },
    });
    return data?.setUserPassword;
  });
  if (isSamePlayer()) receiveSavedChange({ hasPassword: true });
}

/** For players who have always signed in with a code. */
export function PasswordSet({ onLeave }: { onLeave: () => void }) {
  const { t } = useTranslation('personalArea');
  return (
    <PasswordForm
      send={({ newPassword }) => setPassword(newPassword)}
      newPasswordText={t('setPassword.newPassword')}
      repetitionText={t('setPassword.repeatNewPassword')}
      submitText={t('setPassword.confirmButton')}
      successText={t('setPassword.success')}
      onLeave={onLeave}
      testID="personalArea.setPassword"
    />
  );
}
