import { ScrollView, StyleSheet } from 'react-native';
import { CloseButton, CustomModal, GradientBorder } from '@/shared/ui';
import { KycDuplicateMessage } from './KycDuplicateMessage';
import { useKycDuplicatePopupController } from './useKycDuplicatePopupController';

/** Comes up over any screen while the player uses a second account, and again a minute after he has closed it. */
export function KycDuplicatePopup() {
  const { visible, dismissPopup } = useKycDuplicatePopupController();
  return (
    <CustomModal isVisible={visible} onClose={dismissPopup} shouldCloseOnBackdropPress={false}>
      <ScrollView bounces={false}>
        <GradientBorder contentStyle={styles.card} testID="kycDuplicate.popup">
          <KycDuplicateMessage variant="popup" />
          <CloseButton
            onPress={dismissPopup}
            hitSlop={12}
            style={styles.close}
            testID="kycDuplicate.popup.close"
          />
        </GradientBorder>
      </ScrollView>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  card: { padding: 24 },
  close: { position: 'absolute', top: 12, right: 12 },
});
