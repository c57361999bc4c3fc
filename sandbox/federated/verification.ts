import { randomUUID } from 'node:crypto';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  BankAccount,
  Mutation,
  MutationCompleteBankAccountVerificationArgs,
  MutationCompleteBankCardVerificationArgs,
  MutationCreateBankAccountArgs,
  MutationVerifyBankAccountArgs,
  MutationVerifyBankCardArgs,
  Query,
} from '../generated/federated';
import { review } from '../players/review';
import { textsOf } from '../texts';

const MOST_ACCOUNTS = 5;
const MOST_CHECKS = 3;

/** The form's page knows what it verifies; the id travels back with the completion. */
function verificationForm(kind: 'identity' | 'account' | 'card', id: number, context: Context) {
  const verificationId = `${kind}:${id}`;
  return { verificationId, formUrl: context.page('/verify', { id: verificationId }, 'verify') };
}

/** Another player has proved that the account is his. */
const isTaken = ({ accountNumber }: BankAccount, context: Context) =>
  context.world.players.some(
    (other) =>
      other !== context.player() &&
      other.bankAccounts.some((held) => held.accountNumber === accountNumber && held.status === 'VERIFIED'),
  );

const idOf = (verificationId: string) => Number(verificationId.split(':')[1]);

const refused = (context: Context) => ({
  status: 'REJECTED',
  rejectionReason: textsOf(context).embedded.verify.refusal,
});

export const verificationQueries = {
  getBankAccounts: (_args, context) => {
    const { bankAccounts } = context.player();
    return { canAddBankAccount: bankAccounts.length < MOST_ACCOUNTS, bankAccounts };
  },
  getBankCards: (_args, context) => ({
    bankCards: context
      .player()
      .bankCards.map((card) =>
        card.status === 'REJECTED'
          ? { ...card, rejectionReason: textsOf(context).embedded.verify.refusal }
          : card,
      ),
  }),
} satisfies Partial<Resolvers<Query>>;

export const verificationMutations = {
  createKycForm: (_args, context) => {
    const { user, refusedChecks } = context.player();
    if (user.kycRejectReason === 'DUPLICATE' || refusedChecks >= MOST_CHECKS) {
      throw failure('kyc.errors.kyc_retry_forbidden');
    }
    return {
      ...verificationForm('identity', user.id, context),
      formId: 'identity',
      formToken: randomUUID(),
      verificationAttemptsLeft: MOST_CHECKS - refusedChecks,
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
      // An Indian account is known by its branch and holder: nobody has to prove it.
      status: ifsc ? null : ('NOT_VERIFIED' as const),
      canVerify: !ifsc,
      createdAt: new Date().toISOString(),
    };
    bankAccounts.push(account);
    return { bankAccount: account };
  },
  verifyBankAccount: ({ bankAccountId }: MutationVerifyBankAccountArgs, context) => {
    const account = context.player().bankAccounts.find(({ id }) => id === bankAccountId);
    if (account && isTaken(account, context)) {
      throw failure('kyc.errors.iban_already_used_by_verified_player');
    }
    return verificationForm('account', bankAccountId, context);
  },
  completeBankAccountVerification: (
    { verificationId }: MutationCompleteBankAccountVerificationArgs,
    context,
  ) => {
    const account = context.player().bankAccounts.find(({ id }) => id === idOf(verificationId));
    if (account) {
      Object.assign(account, { status: 'REVIEW', canVerify: false, rejectionReason: null });
      review(context, (isAccepted) =>
        Object.assign(
          account,
          isAccepted ? { status: 'VERIFIED' } : { ...refused(context), canVerify: true },
        ),
      );
    }
    return { success: !!account };
  },
  verifyBankCard: ({ bankCardId }: MutationVerifyBankCardArgs, context) =>
    verificationForm('card', bankCardId, context),
  completeBankCardVerification: ({ verificationId }: MutationCompleteBankCardVerificationArgs, context) => {
    const card = context.player().bankCards.find(({ bankCardId }) => bankCardId === idOf(verificationId));
    if (card) {
      Object.assign(card, { status: 'REVIEW', rejectionReason: null });
      review(context, (isAccepted) =>
        Object.assign(card, isAccepted ? { status: 'VERIFIED' } : refused(context)),
      );
    }
    return { success: !!card };
  },
} satisfies Partial<Resolvers<Mutation>>;
