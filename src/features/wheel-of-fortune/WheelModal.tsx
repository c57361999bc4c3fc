import { StyleSheet, Text } from 'react-native';
import { COLORS, CustomModal, Typography } from '@/shared/ui';
import { useGrantFailures } from './useGrantFailures';
import { useWheelModal } from './useWheelModal';

/** Stands where the sheet with the wheel is still to come. */
export function WheelModal() {
  const { isOpen, close } = useWheelModal();
  useGrantFailures();
  return (
    <CustomModal isVisible={isOpen} onClose={close}>
      <Text style={styles.name} testID="placeholder.WheelModal">
        WheelModal
      </Text>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  name: { ...Typography.TitleBold, padding: 24, textAlign: 'center', color: COLORS.Text.Primary },
});
