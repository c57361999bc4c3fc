import { StyleSheet, Text, View } from 'react-native';
import { COLORS, CopyIcon, PressableOpacity, SuccessfulCopyIcon, Typography } from '@/shared/ui';

type Props = {
  label: string;
  value: string;
  isCopied: boolean;
  onCopy: (value: string) => void;
  testID: string;
};

/** One bank detail, copied by a press. A value that does not fit beside its label stands below it. */
export const DetailRow = ({ label, value, isCopied, onCopy, testID }: Props) => (
  <PressableOpacity onPress={() => onCopy(value)} style={styles.row} testID={testID}>
    <View style={styles.texts}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
    {isCopied ? <SuccessfulCopyIcon /> : <CopyIcon />}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.PaymentForm.InputBorder,
  },
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
  },
  label: { ...Typography.Info, color: COLORS.PaymentForm.ManualDescriptionText },
  value: { ...Typography.BodyRegular, flexShrink: 1, minWidth: 0, color: COLORS.PaymentForm.Text },
});
