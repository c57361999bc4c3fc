import { ScrollView, StyleSheet, Text } from 'react-native';
import { Button } from '../button';
import { CloseButton } from '../button/CloseButton';
import { CrossIcon } from '../icons';
import { COLORS, Typography } from '../theme';
import { CustomModal } from './CustomModal';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  description: string;
  descriptionColor?: string;
  button: { title: string; onPress: () => void; name: string };
  /** Root of the test identifiers. */
  name: string;
  /** The description's own identifier, where it tells more than its place. */
  descriptionID?: string;
};

/** A dialog with a title, a few words and one way on. Only its cross, its button and system back close it. */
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
  <CustomModal isVisible={isVisible} onClose={onClose} shouldCloseOnBackdropPress={false}>
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title} testID={`${name}.title`}>
        {title}
      </Text>
      <Text style={[styles.description, { color: descriptionColor }]} testID={descriptionID}>
        {description}
      </Text>
      <Button title={button.title} onPress={button.onPress} testID={`${name}.button.${button.name}`} />
    </ScrollView>
    <CloseButton
      icon={<CrossIcon color={COLORS.Icons.Tertiary} />}
      onPress={onClose}
      style={styles.close}
      testID={`${name}.close`}
    />
  </CustomModal>
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  title: { ...Typography.Headline1Bold, paddingRight: 24, color: COLORS.Text.Primary },
  description: Typography.BodyRegular,
  close: { position: 'absolute', top: 12, right: 12 },
});
