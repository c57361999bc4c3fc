import { StyleSheet } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { CustomModal, GradientBorder } from '@/shared/ui';
import { KycDuplicateMessage } from './KycDuplicateMessage';
import { useKycDuplicatePopupController } from './useKycDuplicatePopupController';

/** Opens above any screen while the player uses a second account, and again a minute after he has closed it. */
export function KycDuplicatePopup() {
  const { t } = useTranslation('kycDuplicate');
  const { visible, dismissPopup } = useKycDuplicatePopupController();
  return (
    <CustomModal
      isVisible={visible}
      label={t('title')}
      onClose={dismissPopup}
      shouldCloseOnBackdropPress={false}
      closeID="kycDuplicate.popup.close"
    >
      <GradientBorder contentStyle={styles.card} testID="kycDuplicate.popup">
        <KycDuplicateMessage variant="popup" />
      </GradientBorder>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  card: { padding: 24 },
});
