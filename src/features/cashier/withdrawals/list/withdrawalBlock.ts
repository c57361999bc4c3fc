import { GetBankAccountsDocument } from '@/entities/payment-methods';
import { useProfile } from '@/entities/profile';
import { fetchFresh } from '@/shared/api';
import { withTimeout } from '@/shared/lib/withTimeout';
import { errorReporting } from '@/shared/platform/errorReporting';
import { GetFirstTimeDepositDocument } from '../../api/deposits.federated';

export type BankAccountBlock = 'no_accounts' | 'under_review' | 'verify_required';

/** A slow check must not stop the player: the server judges each request anyway. */
const CHECK_LIMIT_MS = 5_000;
const UNVERIFIED: readonly unknown[] = ['NOT_VERIFIED', 'REJECTED', 'RECALLED'];

/** Why none of the player's bank accounts can receive a withdrawal; null when one can. */
export function getBankAccountBlockingVariant(
  accounts: readonly { readonly status?: string | null }[],
): BankAccountBlock | null {
  const statuses = accounts.map(({ status }) => status ?? null);
  if (statuses.length === 0) return 'no_accounts';
  if (statuses.includes(null) || statuses.includes('VERIFIED')) return null;
  if (statuses.includes('REVIEW')) return 'under_review';
  return statuses.every((status) => UNVERIFIED.includes(status)) ? 'verify_required' : null;
}

/** Asks the server for the accounts as they are now. Never fails. */
export async function resolveBankAccountBlock(): Promise<BankAccountBlock | null> {
  try {
    const accounts = (await withTimeout(fetchFresh(GetBankAccountsDocument), CHECK_LIMIT_MS))
      ?.getBankAccounts;
    return accounts ? getBankAccountBlockingVariant(accounts.bankAccounts ?? []) : null;
  } catch (failure) {
    errorReporting.captureException(failure);
    return null;
  }
}

type Deposits = {
  hasSuccessfulDeposit: boolean;
  isMigrated: boolean;
  migratedDepositCount: number | null | undefined;
};

/** Deposits on the old platform count too. */
export const isWithdrawalAllowedByDeposits = (deposits: Deposits): boolean =>
  deposits.hasSuccessfulDeposit || (deposits.isMigrated && (deposits.migratedDepositCount ?? 0) > 0);

/** Whether the player has to deposit first. Never fails. */
export async function resolveDepositsBlocked(): Promise<boolean> {
  const { profile } = useProfile.getState();
  if (!profile) return false;
  const answer = await withTimeout(fetchFresh(GetFirstTimeDepositDocument), CHECK_LIMIT_MS).catch(() => {});
  return !isWithdrawalAllowedByDeposits({
    hasSuccessfulDeposit: !answer?.getUserFinancialStatus?.firstTimeDeposit,
    isMigrated: profile.isMigrated === true,
    migratedDepositCount: profile.migrationDepositCount,
  });
}
