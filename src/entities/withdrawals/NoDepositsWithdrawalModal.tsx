import { useTranslation } from '@/shared/i18n';
import { NoticeModal } from '@/shared/ui';

/** A withdrawal needs a deposit first. */
export function NoDepositsWithdrawalModal({
  isVisible,
  onClose,
}: {
  isVisible: boolean;
  onClose: () => void;
}) {
  const { t } = useTranslation('noDepositsWithdrawal');
  return (
    <NoticeModal
      isVisible={isVisible}
      onClose={onClose}
      name="noDepositsWithdrawal"
      title={t('title')}
      description={t('description')}
      descriptionID="noDepositsWithdrawal.description"
      button={{ title: t('close'), onPress: onClose, name: 'close' }}
    />
  );
}
