import { apolloClient } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { ChangePasswordDocument } from '../../api/password.federated';
import { PasswordForm, type Passwords } from './PasswordForm';
import { savePassword } from './savePassword';

const changePassword = ({ currentPassword, newPassword }: Passwords): Promise<void> =>
  savePassword(newPassword, async () => {
    const variables = { currentPassword, newPassword };
    const { data } = await apolloClient.mutate({ mutation: ChangePasswordDocument, variables });
    return data?.changeUserPassword;
  });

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
