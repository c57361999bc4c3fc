import type { ReactNode } from 'react';
import {
  Dimensions,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../theme';
import { ToastHost } from '../toast';

type Props = {
  isVisible: boolean;
  /** Called by the system's back action, and by a press beside the card when that is allowed. */
  onClose?: () => void;
  children?: ReactNode;
  shouldCloseOnBackdropPress?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
};

/**
 * The application's one dialog frame: a card over the dimmed screen. It never closes itself, its owner hides it.
 * The system gives it a window of its own, which keeps focus and screen readers inside and takes the back action;
 * gestures and toasts need a root of their own in there.
 */
export function CustomModal({
  isVisible,
  onClose,
  children,
  shouldCloseOnBackdropPress = true,
  contentStyle,
}: Props) {
  const insets = useSafeAreaInsets();
  const maxHeight = useWindowDimensions().height - insets.top - insets.bottom - 100;

  return (
    <Modal
      animationType="fade"
      onRequestClose={() => onClose?.()}
      statusBarTranslucent
      navigationBarTranslucent
      transparent
      visible={isVisible}
    >
      <GestureHandlerRootView accessibilityViewIsModal style={styles.window}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={!shouldCloseOnBackdropPress}
          onPress={() => onClose?.()}
          style={styles.backdrop}
          testID="modal.backdrop"
        />
        <View style={[styles.card, { maxHeight }, contentStyle]}>{children}</View>
        <ToastHost />
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.Opacity.Black[70] },
  card: {
    width: Dimensions.get('window').width - 32,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.Background.Card,
  },
});
