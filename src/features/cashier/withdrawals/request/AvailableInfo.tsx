import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { COLORS, Skeleton, Typography } from '@/shared/ui';

type Props = {
  /** Undefined while nobody knows the balance. */
  value: number | undefined;
  currency: string;
};

/** How much the player can take out. */
export function AvailableInfo({ value, currency }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  return (
    <View style={styles.box} testID="withdrawal.available">
      {value === undefined ? (
        <Skeleton width={120} height={24} />
      ) : (
        <Text style={styles.amount}>{formatMoney(value, currency)}</Text>
      )}
      <Text style={styles.label}>{t('availableToWithdrawal')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderRadius: 16,
    backgroundColor: COLORS.Background.Card,
  },
  amount: { ...Typography.Headline1Bold, color: COLORS.Text.Primary },
  label: { ...Typography.Info, color: COLORS.Text.Info },
});
