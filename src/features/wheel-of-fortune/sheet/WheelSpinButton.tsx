import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS, gradientStyle } from '@/shared/ui';
import { WHEEL_COLORS, WHEEL_FONT } from '../style/theme';
import { WheelText } from '../style/WheelText';
import type { SpinButtonModel } from '../wheels';

type Props = { model: SpinButtonModel; onPress: () => void };

export function WheelSpinButton({ model: { variant, label, hint, disabled }, onPress }: Props) {
  const isLit = variant === 'available' || variant === 'spinning';
  return (
    <View style={styles.box}>
      {/* Reserves the hint's space, so that the button doesn't move. */}
      <View aria-hidden={!hint} style={[styles.hint, !hint && styles.hidden]}>
        <WheelText style={styles.hintText} testID={hint ? 'wheel-spin-hint' : undefined}>
          {hint ?? ' '}
        </WheelText>
      </View>
      <Pressable
        role="button"
        aria-disabled={disabled}
        disabled={disabled}
        onPress={onPress}
        style={({ pressed }) => [styles.button, isLit && styles.lit, pressed && styles.pressed]}
        testID="wheel-spin-button"
      >
        <WheelText numberOfLines={2} style={[styles.label, isLit && styles.litLabel]}>
          {label}
        </WheelText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8 },
  hint: {
    maxWidth: 288,
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: WHEEL_COLORS.brand,
    backgroundColor: WHEEL_COLORS.hintBackground,
  },
  hidden: { opacity: 0 },
  hintText: {
    fontFamily: WHEEL_FONT.regular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: COLORS.Text.Info,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 160,
    maxWidth: 288,
    minHeight: 54,
    paddingVertical: 5,
    paddingHorizontal: 24,
    borderRadius: 16,
    backgroundColor: WHEEL_COLORS.elevated,
  },
  lit: {
    ...gradientStyle({ colors: WHEEL_COLORS.buttonGradient }),
    backgroundColor: WHEEL_COLORS.brand,
    boxShadow: `0 0 15px ${WHEEL_COLORS.brand}80`,
  },
  pressed: { opacity: 0.85 },
  label: {
    fontFamily: WHEEL_FONT.semibold,
    fontWeight: '600',
    fontSize: 18,
    lineHeight: 22,
    textAlign: 'center',
    color: COLORS.Text.Primary,
  },
  litLabel: { color: COLORS.Text.Secondary },
});
