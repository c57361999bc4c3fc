import { StyleSheet, Text } from 'react-native';
import { COLORS, Gradient, Typography } from '@/shared/ui';

type Props = {
  text: string;
  colors?: readonly string[] | null;
  locations?: readonly number[] | null;
};

/** The label in the corner of a method's row, perhaps on a background of its own. */
export const PaymentMethodTag = ({ text, colors, locations }: Props) => (
  <Gradient angle={90} colors={colors ?? []} locations={locations} style={styles.label}>
    <Text style={[styles.text, !colors?.length && styles.textOnRow]}>{text}</Text>
  </Gradient>
);

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 8,
    paddingHorizontal: 8,
  },
  text: { ...Typography.Info, color: COLORS.Text.Primary },
  textOnRow: { color: COLORS.PaymentForm.Text },
});
