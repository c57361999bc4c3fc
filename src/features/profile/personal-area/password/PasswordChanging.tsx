import { isOwnPassword } from '@/entities/profile';
import { apolloClient } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { rememberPlayer } from '@/shared/session';
import { assertAccepted, isRefusal } from '@/shared/submission';
import { ChangePasswordDocument } from '../../api/password.federated';
import { PasswordForm, type Passwords } from './PasswordForm';

async function changePassword({ currentPassword, newPassword }: Passwords): Promise<void> {
  const isSamePlayer = rememberPlayer();
  try {
    const { data } = await apolloClient.mutate({
      mutation: ChangePasswordDocument,
      variables: { currentPassword, newPassword },
    });
    assertAccepted(data?.changeUserPassword);
  } catch (failure) {
    // The server may have changed it although its answer got lost.
    if (isRefusal(failure) || !isSamePlayer() || !(await isOwnPassword(newPassword).catch(() => false)))
      throw failure;
  }
}

export function PasswordChanging({ onLeave }: { onLeave: () => void }) {
  const { t } = useTranslation(['personalArea', 'authScreen']);
  return (
    <PasswordForm
      send={changePassword}
      currentPasswordText={t('changePassword.currentPassword')}
      newPasswordText={t('changePassword.newPassword')}
      repetitionText={t('changePassword.repeatNewPassword')}
      submitText={t('changePassword.confirmButton')}
      successText={t('authScreen:passwordRecovery.successfulChange')}
      onLeave={onLeave}
      testID="personalArea.password"
    />
  );
}
