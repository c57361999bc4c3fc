import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, Platform, Pressable, StyleSheet, Text, type View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  FadeInDown,
  FadeOutDown,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useAppActive } from '@/shared/lib/useAppActive';
import { CloseButton } from '../button/CloseButton';
import { COLORS, Typography } from '../theme';
import {
  hideToast,
  holdToast,
  releaseToast,
  TOAST_DURATION,
  type Toast,
  type ToastKind,
  timeLeft,
  useToastStore,
} from './toastStore';
import { useKeyboardOverlap } from './useKeyboardOverlap';

/** Space under a toast: it clears the tab bar. */
const BOTTOM_OFFSET = 78;

const colors: Record<ToastKind, { text: string; bar: string }> = {
  error: { text: COLORS.Text.Error, bar: COLORS.Divider.Error },
  success: { text: COLORS.Text.Success, bar: COLORS.Background.TagBase },
  warn: { text: COLORS.Text.Warning, bar: COLORS.Background.Alert },
};

/**
 * On iPhones a toast lies in a layer above the window, or in that of a dialog. The layer would stay, and take touches,
 * until the toast has faded.
 */
const exiting = Platform.OS === 'ios' ? undefined : FadeOutDown.duration(150);

type Props = { toast: Toast; area: RefObject<View | null> };

export function ToastCard({ toast, area }: Props) {
  const { text, kind } = toast;
  const since = useToastStore((state) => state.since);
  const progress = useSharedValue(1);
  const bar = useAnimatedStyle(() => ({ transform: [{ scaleX: progress.get() }] }));
  const covered = useKeyboardOverlap(area);

  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);

  // An answer may come while the player looks at another application: he sees it when he returns.
  const isSeen = useAppActive();
  useEffect(() => (isSeen ? releaseToast() : holdToast()), [isSeen]);

  useEffect(() => {
    if (since === undefined) return cancelAnimation(progress);
    const left = timeLeft(useToastStore.getState());
    progress.set(left / TOAST_DURATION);
    progress.set(withTiming(0, { duration: left, easing: Easing.linear, reduceMotion: ReduceMotion.Never }));
  }, [since, progress]);

  return (
    <Animated.View
      entering={FadeInDown.duration(200)}
      exiting={exiting}
      style={[styles.place, { bottom: Math.max(BOTTOM_OFFSET, covered + 16) }]}
    >
      <Pressable
        onPressIn={holdToast}
        onPressOut={releaseToast}
        role="alert"
        style={styles.card}
        testID="toast"
      >
        <Text style={[styles.text, { color: colors[kind].text }]} testID="toast.text">
          {text}
        </Text>
        <CloseButton onPress={hideToast} testID="toast.close" />
        <Animated.View style={[styles.bar, { backgroundColor: colors[kind].bar }, bar]} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.ToastBackground,
  },
  text: { ...Typography.ButtonSmallRegular, fontWeight: '400', flex: 1 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 3, transformOrigin: 'left' },
});
