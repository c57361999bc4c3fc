import { type ReactNode, useState } from 'react';
import { Modal, type ModalProps, Platform, Pressable, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { GestureRoot } from '@/shared/platform/gestures';
import { StepContext, watchSteps } from '../focus/useStepFocus';
import { COLORS } from '../theme';
import { ToastHost } from '../toast';

type Props = {
  isVisible: boolean;
  /** What a screen reader calls it: its title, or what is chosen here. */
  label: string;
  /** Called by the system's back action, and by a press beside the content when that is allowed. */
  onClose?: () => void;
  shouldCloseOnBackdropPress?: boolean;
  /** False leaves the screen below as bright as it is. */
  isDimmed?: boolean;
  animation?: ModalProps['animationType'];
  /** For what stands beside the navigation and must come up over each of its screens. */
  isOverScreens?: boolean;
  children?: ReactNode;
  /** Identifier of what lies behind the content. */
  backdropID?: string;
};

/**
 * What every dialog, sheet and list over a screen stands in. The system gives it a window of its own, which keeps focus
 * and screen readers inside and takes the back action; gestures and toasts need a root of their own in there.
 */
export function Overlay({
  isVisible,
  label,
  onClose,
  shouldCloseOnBackdropPress = true,
  isDimmed = true,
  animation = 'fade',
  isOverScreens = false,
  children,
  backdropID = 'modal.backdrop',
}: Props) {
  // Most dialogs of a screen are never opened: until then they cost nothing.
  const [hasOpened, setHasOpened] = useState(isVisible);
  if (isVisible && !hasOpened) setHasOpened(true);
  const [enterStep] = useState(watchSteps);
  if (!hasOpened) return null;

  const window = (
    // In a browser the focus comes here first, from where the whole content follows.
    <GestureRoot accessibilityViewIsModal tabIndex={-1} style={styles.window}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={!shouldCloseOnBackdropPress}
        onPress={() => onClose?.()}
        style={[StyleSheet.absoluteFill, isDimmed && styles.dimmed]}
        testID={backdropID}
      />
      <StepContext.Provider value={enterStep}>{children}</StepContext.Provider>
      <ToastHost />
    </GestureRoot>
  );
  // iOS opens no modal from the root while one of the screens is presented as a modal.
  if (isOverScreens && Platform.OS === 'ios') {
    return isVisible && <FullWindowOverlay>{window}</FullWindowOverlay>;
  }
  return (
    <Modal
      aria-label={label}
      animationType={animation}
      onRequestClose={() => onClose?.()}
      statusBarTranslucent
      navigationBarTranslucent
      transparent
      visible={isVisible}
    >
      {window}
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  dimmed: { backgroundColor: COLORS.Opacity.Black[70] },
});
