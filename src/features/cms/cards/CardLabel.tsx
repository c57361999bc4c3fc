import { StyleSheet, Text, View } from 'react-native';
import { COLORS, gradientStyle, Typography } from '@/shared/ui';
import { parseLinearGradient } from './parseLinearGradient';

type Props = { text: string; backgroundColor?: string | null; textColor?: string | null };

export function CardLabel({ text, backgroundColor, textColor }: Props) {
  const gradient = parseLinearGradient(backgroundColor);
  const color = textColor && !parseLinearGradient(textColor) ? textColor : COLORS.Text.Primary;
  return (
    <View
      style={[
        styles.label,
        gradient ? gradientStyle(gradient) : backgroundColor ? { backgroundColor } : undefined,
      ]}
    >
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {text.toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 999,
    overflow: 'hidden',
  },
  text: { ...Typography.ButtonSmallSemibold },
});
