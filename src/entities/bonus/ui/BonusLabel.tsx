import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { keepGood } from '@/shared/lib/keepGood';
import { COLORS, Gradient, Typography } from '@/shared/ui';
import type { PromoLabel } from '../model';

type Props = {
  label: PromoLabel;
  /** The bonus has ended: its label loses its colours. */
  ended?: boolean;
  fallbackColors?: readonly string[];
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A short word on a bonus, such as "Hot", in the colours that the server gives it. */
export function BonusLabel({ label, ended = false, fallbackColors, containerStyle, textStyle }: Props) {
  const own = keepGood(label.backgroundMobileGradient?.colors);
  const gradient = own.length > 0 && {
    colors: own,
    locations: keepGood(label.backgroundMobileGradient?.locations),
  };
  return (
    <Gradient
      {...(ended
        ? { colors: [COLORS.Background.Tag] }
        : gradient || { colors: fallbackColors ?? [COLORS.Icons.Brand] })}
      style={[styles.pill, containerStyle]}
    >
      <Text numberOfLines={1} style={[styles.text, label.textColor && { color: label.textColor }, textStyle]}>
        {label.text}
      </Text>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  pill: { flexShrink: 0, maxWidth: '100%', paddingVertical: 4, paddingHorizontal: 8, borderRadius: 16 },
  text: { ...Typography.Info, fontWeight: '600', color: COLORS.Text.Primary },
});
