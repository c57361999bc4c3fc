import { Image, type ImageSourcePropType, StyleSheet, Text } from 'react-native';
import { Button, COLORS, CustomModal, ServerPicture, Typography } from '@/shared/ui';

export type RetentionContent = {
  title: string;
  message: string;
  buttonText: string;
  /** One of the application's own, or the address of one of the server's. */
  image: ImageSourcePropType | string;
};

type Props = RetentionContent & { isVisible: boolean; onClose: () => void; onContinue: () => void };

/** Invites a player back into the flow that he has just left. */
export const RetentionModal = ({
  isVisible,
  onClose,
  onContinue,
  title,
  message,
  buttonText,
  image,
}: Props) => (
  <CustomModal
    isVisible={isVisible}
    label={title}
    onClose={onClose}
    closeID="retention-modal.close"
    scrolledStyle={styles.column}
    footer={<Button title={buttonText} onPress={onContinue} testID="retention-modal.continue" />}
  >
    {typeof image === 'string' ? (
      <ServerPicture uri={image} width={PICTURE_SIZE} />
    ) : (
      <Image aria-hidden source={image} resizeMode="contain" style={styles.picture} />
    )}
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.message}>{message}</Text>
  </CustomModal>
);

const PICTURE_SIZE = 100;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, padding: 24, paddingBottom: 0 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  title: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  message: { ...Typography.BodyRegular, lineHeight: 20, color: COLORS.Text.Primary, textAlign: 'center' },
});
