import { Image, type ImageSourcePropType, ScrollView, StyleSheet, Text } from 'react-native';
import { Button, CloseButton, COLORS, CrossIcon, CustomModal, ServerPicture, Typography } from '@/shared/ui';

export type RetentionContent = {
  title: string;
  message: string;
  buttonText: string;
  /** One of the application's own, or the address of one of the server's. */
  image: ImageSourcePropType | string;
};

type Props = RetentionContent & { isVisible: boolean; onClose: () => void; onContinue: () => void };

/** Asks a player back into what he has just left. */
export const RetentionModal = ({
  isVisible,
  onClose,
  onContinue,
  title,
  message,
  buttonText,
  image,
}: Props) => (
  <CustomModal isVisible={isVisible} onClose={onClose}>
    <ScrollView bounces={false} contentContainerStyle={styles.column}>
      {typeof image === 'string' ? (
        <ServerPicture uri={image} width={PICTURE_SIZE} />
      ) : (
        <Image aria-hidden source={image} resizeMode="contain" style={styles.picture} />
      )}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{message}</Text>
      <Button
        title={buttonText}
        onPress={onContinue}
        wrapperStyle={styles.button}
        testID="retention-modal.continue"
      />
    </ScrollView>
    <CloseButton
      icon={<CrossIcon width={16} height={16} color={COLORS.Icons.Tertiary} />}
      onPress={onClose}
      style={styles.close}
      testID="retention-modal.close"
    />
  </CustomModal>
);

const PICTURE_SIZE = 100;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, padding: 24 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  title: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  message: { ...Typography.BodyRegular, lineHeight: 20, color: COLORS.Text.Primary, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 4 },
  close: { position: 'absolute', top: 16, right: 16 },
});
