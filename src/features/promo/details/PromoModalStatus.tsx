import { StyleSheet, Text, View } from 'react-native';
import { BonusStatus, formatWagerAmount, getStatusLabel, type PromoPageItem } from '@/entities/bonus';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Typography } from '@/shared/ui';

type Props = Pick<PromoPageItem, 'status' | 'bonusAmount'> & { currency: string };

/** A lost bonus needs no status here: its details say what happened. */
const isUnspoken = (status: PromoPageItem['status']) =>
  status === BonusStatus.FAILED || status === BonusStatus.REJECTED_BY_PROVIDER;

function colorOf(status: PromoPageItem['status']): string {
  if (status === BonusStatus.PENDING) return COLORS.Text.Warning;
  return status === BonusStatus.SUCCESS ? COLORS.Text.Success : COLORS.Text.Brand;
}

/** The status of a bonus, and its amount while it is wagered. */
export function PromoModalStatus({ status, bonusAmount, currency }: Props) {
  const { t } = useTranslation();
  const label = isUnspoken(status) ? '' : getStatusLabel(status, t);
  const hasAmount = status === BonusStatus.ACTIVE && bonusAmount !== undefined;
  if (!label && !hasAmount) return null;
  return (
    <View style={styles.row}>
      <Text style={[styles.text, { color: colorOf(status) }]}>{label}</Text>
      {hasAmount && (
        <Text style={[styles.text, styles.amountLabel]}>
          {`${t('promo:wagering.bonusAmount')} `}
          <Text style={styles.amount}>{formatWagerAmount(bonusAmount, false, currency)}</Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { ...Typography.Info, flexShrink: 1 },
  amountLabel: { color: COLORS.Text.Info },
  amount: { color: COLORS.Text.Warning },
});
