import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { convertAmount, formatRate } from '@/shared/lib/money';
import { COLORS, Typography } from '@/shared/ui';

type Props = {
  /** Undefined while the fee is not known. */
  amountToReceive: number | undefined;
  conversionRate:
    | { readonly rate?: number | null; readonly targetCurrency?: string | null }
    | null
    | undefined;
  currency: string;
};

/** For methods that pay in another currency: what arrives there, or the rate while there is no amount. */
export function WithdrawalConversionBadge({
  amountToReceive = 0,
  conversionRate,
  currency,
}: Props): ReactNode {
  const { t } = useTranslation('withdrawalRequestScreen');
  const { rate, targetCurrency } = conversionRate ?? {};
  if (!rate || !targetCurrency) return null;
  const amount = convertAmount(amountToReceive, rate, currency);
  return (
    <View style={styles.badge}>
      <Text style={styles.text} testID="withdrawal.cryptoConversion">
        {amount
          ? t('cryptoConversion.youllReceive', { amount, currency: targetCurrency })
          : t('cryptoConversion.rate', {
              playerCurrency: currency,
              rate: formatRate(rate, currency),
              currency: targetCurrency,
            })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: COLORS.PaymentForm.InputBackgroundDisabled,
  },
  text: { ...Typography.Info, color: COLORS.PaymentForm.Text },
});
