import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { COLORS, CoinsIcon, Skeleton, Typography } from '@/shared/ui';
import {
  calculateWithdrawalFee,
  getUsedFreeWithdrawals,
  getWithdrawalFeeVariant,
  type WithdrawalFee,
} from './withdrawalFee';

type Props = { amount: number; feeInfo: WithdrawalFee; currency: string };

/** What the casino keeps of the amount, and what arrives. */
export function WithdrawalFeeInfoBlock({ amount, feeInfo, currency }: Props): ReactNode {
  const { t } = useTranslation('withdrawalRequestScreen');
  const variant = getWithdrawalFeeVariant(feeInfo);
  if (variant === 'none') return null;

  const fee = feeInfo.feePercentage ?? 0;
  const { feeAmount, amountToReceive } = calculateWithdrawalFee(amount, fee);
  const total = feeInfo.freeWithdrawalsPerDay ?? 0;
  const count = { used: getUsedFreeWithdrawals(feeInfo), total, fee };
  const isSingle = total === 1;

  return (
    <View style={styles.block} testID="withdrawal.feeInfo">
      <CoinsIcon />
      <View style={styles.lines}>
        {variant === 'freeAvailable' ? (
          <>
            <Text style={styles.amount} testID="withdrawal.noFee">
              {t('fee.noFee')}
            </Text>
            <Text style={styles.muted} testID="withdrawal.freeWithdrawals">
              {t(isSingle ? 'fee.freeUsedWithUpcomingFeeSingle' : 'fee.freeUsedWithUpcomingFee', count)}
            </Text>
          </>
        ) : (
          <>
            <Text style={styles.muted}>
              {`${t('fee.youllReceive')} `}
              <Text style={styles.amount} testID="withdrawal.amountToReceive">
                {formatMoney(amountToReceive, currency)}
              </Text>
            </Text>
            <Text style={styles.muted}>
              {`${t('fee.amountFee', { fee })} `}
              <Text style={variant === 'fee' && styles.amount} testID="withdrawal.feeAmount">
                {formatMoney(feeAmount, currency)}
              </Text>
            </Text>
            {variant === 'freeExhausted' && (
              <Text style={styles.muted} testID="withdrawal.freeWithdrawals">
                {t(isSingle ? 'fee.freeUsedSingle' : 'fee.freeUsed', count)}
              </Text>
            )}
          </>
        )}
      </View>
    </View>
  );
}

/** Reserves the block's space, so that the fields below don't move under the player's finger. */
export const WithdrawalFeeSkeleton = () => (
  <Skeleton height={76} borderRadius={8} backgroundColor={COLORS.PaymentForm.InputBackgroundDisabled} />
);

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: COLORS.PaymentForm.InputBackgroundDisabled,
  },
  lines: { flex: 1, gap: 4 },
  muted: { ...Typography.Info, color: COLORS.PaymentForm.LimitText },
  amount: { ...Typography.Info, color: COLORS.PaymentForm.Text },
});
