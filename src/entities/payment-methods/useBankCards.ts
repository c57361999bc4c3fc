import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import { BankCardsStatus, type DocumentType } from '@/shared/api/federated';
import { keepGood } from '@/shared/lib/keepGood';
import { type BankCardFragmentDoc, GetBankCardsDocument } from './api/bankCards.federated';
import { newestFirst } from './newestFirst';

export type BankCard = DocumentType<typeof BankCardFragmentDoc>;

/** The player's bank cards, the newest first. `loading` is the first load only. */
export function useBankCards({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, error, networkStatus, refetch } = useQuery(GetBankCardsDocument, {
    skip: !enabled,
    fetchPolicy: 'network-only',
    context: { needsAnswer: true },
  });
  const answer = data?.getBankCards;
  const fetched = answer?.bankCards;
  const bankCards = useMemo(() => newestFirst(keepGood(fetched)), [fetched]);
  return {
    /** Undefined until the server has answered, null when the answer lacks the cards. */
    data: answer ? bankCards : data && null,
    bankCards,
    error,
    loading: enabled && networkStatus === NetworkStatus.loading,
    isRefetching: enabled && networkStatus === NetworkStatus.refetch,
    refetch,
  };
}

export const canVerifyBankCard = (status: BankCard['status']): boolean =>
  status === BankCardsStatus.NotVerified || status === BankCardsStatus.Rejected;

const systemOf = (text: string | null | undefined): string => text?.trim().toLowerCase() ?? '';

export const hasUnverifiedDinaCard = (cards: readonly Pick<BankCard, 'cardSystem' | 'status'>[]): boolean =>
  cards.some(
    ({ cardSystem, status }) =>
      systemOf(cardSystem) === 'dina' &&
      status !== BankCardsStatus.Verified &&
      status !== BankCardsStatus.NotRequired,
  );

/** "VISA" as "Visa". */
export function formatBankCardSystem(system: string): string {
  const name = systemOf(system);
  return name ? name.charAt(0).toUpperCase() + name.slice(1) : system;
}

/** "400000******1007" as "4000-00xx-xxxx-1007". */
export function formatBankCardMaskedPan(maskedPan: string): string {
  const characters = maskedPan.replace(/[\s-]/g, '');
  if (!characters) return maskedPan;
  return characters
    .padStart(16, '*')
    .slice(-16)
    .replace(/[*X]/g, 'x')
    .replace(/.{4}(?=.)/g, '$&-');
}
