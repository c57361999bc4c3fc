import { useMemo } from 'react';
import { useCurrency } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { COLORS } from '@/shared/ui';
import { type DisplayStatus, formatStatus, formatType } from './vocabulary';

type Word = string | null | undefined;
type Amount = number | null | undefined;

/** Booked at once, even if their status says pending. */
const SETTLED_TYPES = new Set(['CHARGE', 'PAYOUT', 'GIFT', 'PROMO_WIN', 'ROLLBACK', 'BONUS']);

const COLOR_OF: Readonly<Record<DisplayStatus, string>> = {
  approved: COLORS.Text.Success,
  completed: COLORS.Text.Success,
  pending: COLORS.Text.Warning,
  processing: COLORS.Text.Warning,
  rejected: COLORS.Text.Primary,
  failed: COLORS.Text.Primary,
  cancelled: COLORS.Text.Primary,
};

/** An approved withdrawal is still on its way to the player. */
const statusOf = (status: Word, type: Word): DisplayStatus =>
  status === 'APPROVED' && type === 'WITHDRAWAL' ? 'processing' : formatStatus(status);

const hasEndedBadly = (status: DisplayStatus) => ['rejected', 'failed', 'cancelled'].includes(status);

/** Texts for money transactions: type, status and amount. */
export function useTransactionsLocales() {
  const { t } = useTranslation('transactions');
  const currency = useCurrency();

  return useMemo(
    () => ({
      getTypeLocale(type: Word, amount: Amount): string {
        const name = formatType(type);
        if (name === 'betwin') return t((amount ?? 0) > 0 ? 'type.winning' : 'type.bet');
        return name === 'winning' && amount === 0 ? t('betResult.lose') : t(`type.${name}`);
      },

      getStatusLocale(status: Word, type: Word): string {
        const name = statusOf(status, type);
        return t(`status.${SETTLED_TYPES.has(type ?? '') && !hasEndedBadly(name) ? 'completed' : name}`);
      },

      getStatusColor: (status: Word, type?: Word): string => COLOR_OF[statusOf(status, type)],

      /** Empty when the server gave no amount. */
      getAmountLocale(type: Word, amount: Amount, status: Word): string {
        if (amount === null || amount === undefined) return '';
        const isTakenBack = status === 'ROLLBACKED';
        if (type === 'BETWIN' || (isTakenBack && type === 'BET'))
          return formatMoney(Math.abs(amount), currency);
        const isOutgoing = isTakenBack || type === 'WITHDRAWAL' || type === 'CHARGE';
        return (isOutgoing ? '- ' : '') + formatMoney(amount, currency);
      },
    }),
    [t, currency],
  );
}
