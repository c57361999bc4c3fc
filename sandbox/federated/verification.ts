import { randomUUID } from 'node:crypto';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  Mutation,
  MutationCompleteBankAccountVerificationArgs,
  MutationCompleteBankCardVerificationArgs,
  MutationCreateBankAccountArgs,
  MutationVerifyBankAccountArgs,
  MutationVerifyBankCardArgs,
  Query,
} from '../generated/federated';

const MOST_ACCOUNTS = 5;

/** The form's page knows what it verifies; the id travels back with the completion. */
function verificationForm(kind: 'identity' | 'account' | 'card', id: number, context: Context) {
  const verificationId = `${kind}:${id}`;
  return { verificationId, formUrl: context.page('/verify', { id: verificationId }, 'verify') };
}

const idOf = (verificationId: string) => Number(verificationId.split(':')[1]);

export const verificationQueries = {
  getBankAccounts: (_args, context) => {
    const { bankAccounts } = context.player();
    return { canAddBankAccount: bankAccounts.length < MOST_ACCOUNTS, bankAccounts };
  },
  getBankCards: (_args, context) => ({ bankCards: context.player().bankCards }),
} satisfies Partial<Resolvers<Query>>;

export const verificationMutations = {
  createKycForm: (_args, context) => {
    const { user } = context.player();
    if (user.kycRejectReason === 'DUPLICATE') throw failure('kyc.errors.kyc_retry_forbidden');
    return {
      ...verificationForm('identity', user.id, context),
      formId: 'identity',
      formToken: randomUUID(),
      verificationAttemptsLeft: 3,
    };
  },
  createBankAccount: ({ accountNumber, ifsc, holderName }: MutationCreateBankAccountArgs, context) => {
    const { bankAccounts } = context.player();
    if (bankAccounts.some((account) => account.accountNumber === accountNumber)) {
      throw failure('kyc.errors.user_bank_account_exists');
    }
    if (bankAccounts.length >= MOST_ACCOUNTS) throw failure('kyc.errors.bank_account_max_number');
    const account = {
      id: Math.max(30, ...bankAccounts.map(({ id }) => id)) + 1,
      accountNumber,
      ifsc,
      holderName,
      status: 'NOT_VERIFIED' as const,
      canVerify: true,
      createdAt: new Date().toISOString(),
    };
    bankAccounts.push(account);
    return { bankAccount: account };
  },
  verifyBankAccount: ({ bankAccountId }: MutationVerifyBankAccountArgs, context) =>
    verificationForm('account', bankAccountId, context),
  completeBankAccountVerification: (
    { verificationId }: MutationCompleteBankAccountVerificationArgs,
    context,
  ) => {
    const account = context.player().bankAccounts.find(({ id }) => id === idOf(verificationId));
    if (account) Object.assign(account, { status: 'REVIEW', canVerify: false });
    return { success: !!account };
  },
  verifyBankCard: ({ bankCardId }: MutationVerifyBankCardArgs, context) =>
    verificationForm('card', bankCardId, context),
  completeBankCardVerification: ({ verificationId }: MutationCompleteBankCardVerificationArgs, context) => {
    const card = context.player().bankCards.find(({ bankCardId }) => bankCardId === idOf(verificationId));
    if (card) card.status = 'REVIEW';
    return { success: !!card };
  },
} satisfies Partial<Resolvers<Mutation>>;
