import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '../button/CloseButton';
import { CrossIcon } from '../icons';
import { COLORS } from '../theme';
import { ModalContent, type ModalContentProps } from './ModalContent';
import { Overlay } from './Overlay';

type Props = ModalContentProps & {
  isVisible: boolean;
  /** Accessible name of the dialog: its title. */
  label: string;
  /** Called by the system's back action, and by a press beside the card when that is allowed. */
  onClose?: () => void;
  shouldCloseOnBackdropPress?: boolean;
  /** Test id of a cross in the card's corner, which stays there while the content scrolls. */
  closeID?: string;
  /** The card itself. */
  contentStyle?: StyleProp<ViewStyle>;
};

const GREATEST_WIDTH = 440;

/** The application's dialog: a card above the dimmed screen. It never closes itself: the parent hides it. */
export function CustomModal({
  isVisible,
  label,
  onClose,
  shouldCloseOnBackdropPress,
  closeID,
  contentStyle,
  ...content
}: Props) {
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const size = {
    width: Math.min(GREATEST_WIDTH, window.width - 32),
    maxHeight: window.height - insets.top - insets.bottom - 48,
  };
  return (
    <Overlay {...{ isVisible, label, onClose, shouldCloseOnBackdropPress }}>
      <View style={styles.centre}>
        <View style={[styles.card, size, contentStyle]}>
          <ModalContent {...content} />
          {closeID && (
            <CloseButton
              icon={<CrossIcon color={COLORS.Icons.Tertiary} />}
              onPress={() => onClose?.()}
              hitSlop={12}
              style={styles.close}
              testID={closeID}
            />
          )}
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Card },
  close: { position: 'absolute', top: 12, right: 12 },
});
