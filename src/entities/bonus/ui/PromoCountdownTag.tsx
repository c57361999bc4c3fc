import { StyleSheet } from 'react-native';
import { COLORS, Tag, TimerIcon, Typography } from '@/shared/ui';
import { useCountdown } from '../useCountdown';

type Props = {
  expiresAt: string | null | undefined;
  onExpire?: () => void;
  /** Shows nothing, but still counts and calls `onExpire`. */
  hidden?: boolean;
};

/** How long a bonus can still be had. */
export function PromoCountdownTag({ expiresAt, onExpire, hidden = false }: Props) {
  const text = useCountdown(expiresAt, onExpire);
  if (hidden || text === null) return null;
  return (
    <Tag
      text={text}
      leftIcon={<TimerIcon />}
      color={COLORS.Background.Info}
      containerStyle={styles.tag}
      textStyle={styles.text}
      testID="promo.countdown"
    />
  );
}

const styles = StyleSheet.create({
  tag: { alignItems: 'center', paddingVertical: 4, paddingHorizontal: 8 },
  // Digits of equal width, so that the tag doesn't jump.
  text: { ...Typography.Info, color: COLORS.Text.Primary, fontVariant: ['tabular-nums'] },
});
