/** Which of the player's bank accounts a withdrawal goes to. Forms hold its id as a text. */
type Account = { readonly id: number; readonly status?: string | null };

export const findBankAccountById = <Choice extends Account>(
  accounts: readonly Choice[],
  id: string | null | undefined,
): Choice | undefined => accounts.find((account) => String(account.id) === id);

/** The account used last, else the first. One that was refused or recalled is never preselected. */
export function resolveBankAccountDefault(
  accounts: readonly Account[],
  lastUsed: string | null | undefined,
): string {
  const usable = accounts.filter(({ status }) => status !== 'REJECTED' && status !== 'RECALLED');
  const found = findBankAccountById(usable, lastUsed) ?? usable[0];
  return found ? String(found.id) : '';
}
