import { StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { COLORS, Panel, Skeleton, Typography } from '@/shared/ui';

type Props = {
  /** Undefined while nobody knows the balance. */
  value: number | undefined;
  currency: string;
};

/** How much the player can take out. */
export function AvailableInfo({ value, currency }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  return (
    <Panel containerStyle={styles.box} testID="withdrawal.available">
      {value === undefined ? (
        <Skeleton width={120} height={24} />
      ) : (
        // Larger letters would break a long amount between two digits.
        <Text maxFontSizeMultiplier={1.5} style={styles.amount}>
          {formatMoney(value, currency)}
        </Text>
      )}
      <Text style={styles.label}>{t('availableToWithdrawal')}</Text>
    </Panel>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 4 },
  amount: { ...Typography.Headline1Bold, color: COLORS.Text.Primary },
  label: { ...Typography.Info, color: COLORS.Text.Info },
});
