import { StyleSheet, Text } from 'react-native';
import { CustomModal } from '@/shared/ui/modal';
import { COLORS, Typography } from '@/shared/ui/theme';
import { useWheelModal } from './useWheelModal';

/** Stands where the sheet with the wheel is still to come. */
export function WheelModal() {
  const { isOpen, close } = useWheelModal();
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
