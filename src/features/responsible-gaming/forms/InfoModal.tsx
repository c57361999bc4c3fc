import { StyleSheet, Text } from 'react-native';
import { Button, COLORS, CustomModal, Typography } from '@/shared/ui';
import { Warning } from './Warning';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  message: string;
  warningText: string;
  buttonLabel: string;
};

/** A notice with one button. */
export const InfoModal = ({ isVisible, onClose, title, message, warningText, buttonLabel }: Props) => (
  <CustomModal
    isVisible={isVisible}
    label={title}
    onClose={onClose}
    scrolledStyle={styles.content}
    footer={<Button title={buttonLabel} onPress={onClose} testID="responsibleGaming.info.button" />}
  >
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{message}</Text>
    <Warning text={warningText} />
  </CustomModal>
);

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingBottom: 0 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
});
