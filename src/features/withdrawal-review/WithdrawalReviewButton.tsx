import { StyleSheet, Text, View } from 'react-native';
import { COLORS, PressableOpacity, WalletStrokeIcon } from '@/shared/ui';
import { TurningRim } from './TurningRim';

type Props = { count: number; accessibilityLabel: string; isOpen: boolean; onPress: () => void };

/** A wallet with the number of withdrawals; its rim turns until the player opens it. */
export function WithdrawalReviewButton({ count, accessibilityLabel, isOpen, onPress }: Props) {
  return (
    <View>
      <PressableOpacity
        accessibilityLabel={accessibilityLabel}
        aria-expanded={isOpen}
        hitSlop={4}
        onPress={onPress}
        style={styles.button}
        testID="header.withdrawalReview.button"
      >
        {isOpen ? (
          <View style={styles.staticRim} testID="header.withdrawalReview.staticBorder" />
        ) : (
          <TurningRim />
        )}
        <View style={styles.plate} testID="header.withdrawalReview.content">
          <WalletStrokeIcon color={COLORS.Icons.Brand} />
        </View>
      </PressableOpacity>
      <View aria-hidden style={styles.badge} testID="header.withdrawalReview.badge">
        <Text allowFontScaling={false} style={styles.count}>
          {count > 99 ? '99+' : count}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: 32, height: 32, borderRadius: 8, overflow: 'hidden' },
  staticRim: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.Buttons.Brand },
  plate: {
    position: 'absolute',
    top: 1,
    right: 1,
    bottom: 1,
    left: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: COLORS.Gradient.WithdrawalButton.background,
  },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: 7,
    backgroundColor: COLORS.Buttons.Brand,
    pointerEvents: 'none',
  },
  count: {
    color: COLORS.Text.Secondary,
    fontFamily: 'Roboto-Bold',
    fontSize: 10,
    fontWeight: '700',
    lineHeight: 12,
  },
});
