import { receiveSavedChange, useProfile } from '@/entities/profile';
import { apolloClient } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { rememberPlayer } from '@/shared/session';
import { assertAccepted, isRefusal } from '@/shared/submission';
import { SetUserPasswordDocument } from '../../api/password.federated';
import { PasswordForm } from './PasswordForm';

async function setPassword(password: string): Promise<void> {
  const isSamePlayer = rememberPlayer();
  try {
    const { data } = await apolloClient.mutate({
      mutation: SetUserPasswordDocument,
      variables: { password },
    });
    assertAccepted(data?.setUserPassword);
  } catch (failure) {
    if (isRefusal(failure) || !isSamePlayer()) throw failure;
    // The server may have saved it although its answer got lost.
    const profile = await useProfile.getState().loadProfile();
    if (!profile?.hasPassword) throw failure;
    return;
  }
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
