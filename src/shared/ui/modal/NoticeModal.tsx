import { StyleSheet, Text } from 'react-native';
import { Button } from '../button';
import { COLORS, Typography } from '../theme';
import { CustomModal } from './CustomModal';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  description: string;
  descriptionColor?: string;
  button: { title: string; onPress: () => void; name: string };
  /** Prefix of the test ids. */
  name: string;
  /** Test id of the description, when it needs its own. */
  descriptionID?: string;
};

/** A dialog with a title, a short text and one button. Only its cross, its button and system back close it. */
export const NoticeModal = ({
  isVisible,
  onClose,
  title,
  description,
  descriptionColor = COLORS.Text.Primary,
  button,
  name,
  descriptionID,
}: Props) => (
  <CustomModal
    isVisible={isVisible}
    label={title}
    onClose={onClose}
    shouldCloseOnBackdropPress={false}
    closeID={`${name}.close`}
    scrolledStyle={styles.content}
    footer={<Button title={button.title} onPress={button.onPress} testID={`${name}.button.${button.name}`} />}
  >
    <Text role="heading" style={styles.title} testID={`${name}.title`}>
      {title}
    </Text>
    <Text style={[styles.description, { color: descriptionColor }]} testID={descriptionID}>
      {description}
    </Text>
  </CustomModal>
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingBottom: 0 },
  title: { ...Typography.Headline1Bold, paddingRight: 24, color: COLORS.Text.Primary },
  description: Typography.BodyRegular,
});
