import {
  type BankAccount,
  type BankCard,
  canVerifyBankCard,
  useBankAccounts,
  useBankCards,
  useCompleteBankAccountVerification,
  useCompleteBankCardVerification,
  VerifyBankAccountDocument,
  VerifyBankCardDocument,
} from '@/entities/payment-methods';
import { apolloClient } from '@/shared/api';

/** What to verify: a card, an account, or without either the newest account that can be verified. */
export type VerificationTarget = { bankCardId?: number; bankAccountId?: number } | undefined;

type MaybeList<Entry> = readonly (Entry | null)[] | null | undefined;

const findAccount = (accounts: MaybeList<BankAccount>, id: number | undefined) =>
  accounts?.find((account) => account?.canVerify && (id === undefined || account.id === id))?.id;

const findCard = (cards: MaybeList<BankCard>, id: number | undefined) =>
  cards?.find((card) => card && card.bankCardId === id && canVerifyBankCard(card.status))?.bankCardId;

/** The requests of a verification. Accounts and cards have different operations for the same steps. */
export function usePaymentMethodVerificationFlow({ bankCardId, bankAccountId }: VerificationTarget = {}) {
  const isBankCardFlow = bankCardId !== undefined;
  const accounts = useBankAccounts({ enabled: !isBankCardFlow });
  const cards = useBankCards({ enabled: isBankCardFlow });
  const accountCompletion = useCompleteBankAccountVerification();
  const cardCompletion = useCompleteBankCardVerification();
  const target = isBankCardFlow
    ? findCard(cards.bankCards, bankCardId)
    : findAccount(accounts.bankAccounts, bankAccountId);

  return {
    isBankCardFlow,
    paymentMethodAvailable: target !== undefined,
    queryError: isBankCardFlow ? cards.error : accounts.error,
    queryLoading: isBankCardFlow ? cards.loading : accounts.loading,

    async requestVerification() {
      if (target === undefined) return undefined;
      if (isBankCardFlow) {
        const variables = { bankCardId: target };
        const { data } = await apolloClient.mutate({ mutation: VerifyBankCardDocument, variables });
        return data?.verifyBankCard;
      }
      const variables = { bankAccountId: target };
      const { data } = await apolloClient.mutate({ mutation: VerifyBankAccountDocument, variables });
      return data?.verifyBankAccount;
    },

    completeVerification: (isBankCardFlow ? cardCompletion : accountCompletion).complete,

    /** Reloads the list. True when this method no longer needs a verification. */
    async refreshPaymentMethod(): Promise<boolean> {
      if (isBankCardFlow) {
        const { data } = await cards.refetch();
        return !!data?.getBankCards && findCard(data.getBankCards.bankCards, target) === undefined;
      }
      const { data } = await accounts.refetch();
      return !!data?.getBankAccounts && findAccount(data.getBankAccounts.bankAccounts, target) === undefined;
    },
  };
}
