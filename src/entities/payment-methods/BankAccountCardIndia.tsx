import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { BankAccountIcon, COLORS, Typography, useRowWrap } from '@/shared/ui';
import type { BankAccount } from './useBankAccounts';

type Props = {
  account: Pick<BankAccount, 'accountNumber' | 'ifsc' | 'holderName'>;
  selected?: boolean;
  /** Without it the card can't be pressed. */
  onPress?: () => void;
  /** Stands in a payment form, as one of its fields. */
  isField?: boolean;
  testID?: string;
};

/** A bank account in India. */
export function BankAccountCardIndia({ account, selected = false, onPress, isField = false, testID }: Props) {
  const { t } = useTranslation('paymentsScreen');
  const wrap = useRowWrap();
  const details = [
    [t('bankAccounts.india.ifscCode'), account.ifsc],
    [t('bankAccounts.india.holderName'), account.holderName],
  ].filter(([, value]) => value);
  return (
    <Pressable
      role={onPress && 'button'}
      accessibilityState={{ selected }}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        isField && styles.field,
        selected && styles.selected,
        pressed && styles.pressed,
      ]}
      testID={testID}
    >
      <Text style={[styles.number, isField && styles.fieldText]}>{account.accountNumber}</Text>
      <View style={styles.row}>
        <BankAccountIcon />
        <View style={styles.details}>
          {details.map(([label, value]) => (
            <View key={label} style={[styles.detail, wrap]}>
              <Text style={[styles.label, isField && styles.fieldLabel]}>{label}:</Text>
              <Text style={[styles.value, isField && styles.fieldText]}>{value}</Text>
            </View>
          ))}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS.Transparent,
    borderRadius: 16,
    backgroundColor: COLORS.Background.Card,
  },
  // Payment forms have colours of their own: in one brand they are light.
  field: { backgroundColor: COLORS.PaymentForm.MethodBackground },
  selected: { borderColor: COLORS.Icons.Brand },
  pressed: { opacity: 0.8 },
  number: { ...Typography.TitleBold, color: COLORS.Text.Primary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  details: { flex: 1, gap: 4 },
  detail: { flexDirection: 'row', columnGap: 4 },
  label: { ...Typography.Info, color: COLORS.Gray[60] },
  value: { ...Typography.Info, flexShrink: 1, color: COLORS.Text.Primary },
  fieldText: { color: COLORS.PaymentForm.Text },
  fieldLabel: { color: COLORS.PaymentForm.LimitText },
});
