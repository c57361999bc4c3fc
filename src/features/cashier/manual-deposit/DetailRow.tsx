import { useState } from 'react';
import { type NativeSyntheticEvent, StyleSheet, Text, type TextLayoutEventData, View } from 'react-native';
import { COLORS, CopyIcon, PressableOpacity, SuccessfulCopyIcon, Typography } from '@/shared/ui';

type Props = {
  label: string;
  value: string;
  isCopied: boolean;
  onCopy: (value: string) => void;
  testID: string;
};

/** One bank detail, copied by a press. A value that does not fit beside its label stands below it. */
export function DetailRow({ label, value, isCopied, onCopy, testID }: Props) {
  const [isStacked, setStacked] = useState(false);
  const icon = isCopied ? <SuccessfulCopyIcon /> : <CopyIcon />;
  const measure = ({ nativeEvent }: NativeSyntheticEvent<TextLayoutEventData>) => {
    if (nativeEvent.lines.length > 1) setStacked(true);
  };
  return (
    <PressableOpacity
      onPress={() => onCopy(value)}
      style={[styles.row, isStacked ? styles.stacked : styles.inline]}
      testID={testID}
    >
      {isStacked ? (
        <>
          <View style={styles.head}>
            <Text style={styles.label}>{label}</Text>
            {icon}
          </View>
          <Text style={styles.value}>{value}</Text>
        </>
      ) : (
        <>
          <Text style={styles.label}>{label}</Text>
          <View style={styles.tail}>
            <Text style={[styles.value, styles.inlineValue]} onTextLayout={measure}>
              {value}
            </Text>
            {icon}
          </View>
        </>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: COLORS.Divider.Standard },
  inline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    height: 40,
  },
  stacked: { gap: 4, paddingVertical: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  tail: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  label: { ...Typography.Info, color: COLORS.PaymentForm.ManualDescriptionText },
  value: { ...Typography.BodyRegular, color: COLORS.PaymentForm.Text },
  inlineValue: { flexShrink: 1, textAlign: 'right' },
});
