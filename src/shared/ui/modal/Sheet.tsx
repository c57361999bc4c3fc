import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '../button/CloseButton';
import { CrossIcon } from '../icons';
import { READABLE_WIDTH } from '../screen/readableWidth';
import { COLORS, Typography } from '../theme';
import { ModalContent, type ModalContentProps } from './ModalContent';
import { Overlay } from './Overlay';

type Props = ModalContentProps & {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  testID?: string;
};

/** The application's sheet: opens from below and takes as much of the screen as it needs. */
export function Sheet({ isVisible, onClose, title, testID, ...content }: Props) {
  const insets = useSafeAreaInsets();
  const maxHeight = useWindowDimensions().height - insets.top - 24;
  return (
    <Overlay isVisible={isVisible} label={title} onClose={onClose} animation="slide">
      <View style={styles.bottom}>
        <View style={[styles.sheet, { maxHeight, paddingBottom: insets.bottom }]} testID={testID}>
          <View style={styles.header}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <CloseButton
              icon={<CrossIcon color={COLORS.Icons.Tertiary} />}
              onPress={onClose}
              hitSlop={12}
              testID={testID && `${testID}.close`}
            />
          </View>
          <ModalContent scrolledStyle={styles.content} {...content} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  bottom: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    width: '100%',
    maxWidth: READABLE_WIDTH,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    overflow: 'hidden',
    backgroundColor: COLORS.Background.Card,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { ...Typography.Headline2Bold, flex: 1, color: COLORS.Text.Primary },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
