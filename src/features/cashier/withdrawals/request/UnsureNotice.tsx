import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { useCurrency } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { COLORS, Typography, WarningPanel } from '@/shared/ui';
import { useUnsureWithdrawals } from './useUnsureWithdrawals';

/** Names the requests that may still go through, on every screen where the player could take them for lost. */
export function UnsureNotice({ style }: { style?: StyleProp<ViewStyle> }): ReactNode {
  const { t } = useTranslation('withdrawals');
  const currency = useCurrency();
  const unsure = useUnsureWithdrawals();
  if (unsure.length === 0) return null;
  const lines = unsure.map(({ amount }) => t('unanswered', { amount: formatMoney(amount / 100, currency) }));
  return (
    <WarningPanel announcement={lines.join(' ')} style={style} testID="withdrawals.unanswered">
      {unsure.map(({ sentAt }, index) => (
        <Text key={sentAt} style={styles.line}>
          {lines[index]}
        </Text>
      ))}
    </WarningPanel>
  );
}

const styles = StyleSheet.create({ line: { ...Typography.Info, color: COLORS.Text.Warning } });
