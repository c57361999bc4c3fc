import { type ReactNode, useState } from 'react';
import { Modal, type ModalProps, Platform, Pressable, StyleSheet } from 'react-native';
import { useScreenFocus } from '@/shared/lib/useScreenFocus';
import { GestureRoot } from '@/shared/platform/gestures';
import { StepContext, watchSteps } from '../focus/useStepFocus';
import { COLORS } from '../theme';
import { ToastHost } from '../toast';
import { TopLayer } from './TopLayer';

type Props = {
  /** It shows only while its screen is in front, so a late answer opens nothing over another one. */
  isVisible: boolean;
  /** Accessible name: its title, or what is chosen here. */
  label: string;
  /** Called by the system's back action, and by a press beside the content when that is allowed. */
  onClose?: () => void;
  shouldCloseOnBackdropPress?: boolean;
  /** False doesn't dim the screen below. */
  isDimmed?: boolean;
  animation?: NonNullable<ModalProps['animationType']>;
  children?: ReactNode;
  /** Test id of the backdrop. */
  backdropID?: string;
};

/**
 * The window of every dialog, sheet and list above a screen. The system keeps focus and screen readers inside it and
 * sends it the back action; gestures and toasts need roots of their own in it.
 */
export function Overlay({
  isVisible: isWanted,
  label,
  onClose,
  shouldCloseOnBackdropPress = true,
  isDimmed = true,
  animation = 'fade',
  children,
  backdropID = 'modal.backdrop',
}: Props) {
  const isInFront = useScreenFocus();
  const isVisible = isWanted && isInFront;
  // Most dialogs of a screen are never opened, so the content mounts when it first opens.
  const [hasOpened, setHasOpened] = useState(isVisible);
  if (isVisible && !hasOpened) setHasOpened(true);
  const [steps] = useState(watchSteps);
  if (!hasOpened) return null;

  const window = (
    // In a browser the focus moves here first, so that the whole content follows.
    <GestureRoot accessibilityViewIsModal tabIndex={-1} style={styles.window}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={!shouldCloseOnBackdropPress}
        onPress={() => onClose?.()}
        style={[StyleSheet.absoluteFill, isDimmed && styles.dimmed]}
        testID={backdropID}
      />
      <StepContext.Provider value={steps}>{children}</StepContext.Provider>
      <ToastHost />
    </GestureRoot>
  );
  if (Platform.OS === 'ios') return isVisible && <TopLayer animation={animation}>{window}</TopLayer>;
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
