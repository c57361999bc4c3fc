import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** Situations that a test or a developer can switch on for a client; README.md describes them. */
export const SITUATIONS = [
  'slow',
  'offline',
  'reversed',
  'http-503',
  'server-error',
  'empty',
  'large',
  'maintenance-site',
  'maintenance-deposit',
  'maintenance-withdrawal',
  'revoked-session',
  'expired-token',
  'short-token',
  'refresh-refused',
  'refresh-down',
  'refresh-wait',
  'code-limit',
  'bot-check',
  'bot-check-refused',
  'attestation',
  'attestation-observe',
  'update-optional',
  'update-mandatory',
  'update-script',
  'update-script-forced',
  'rich',
  'every-bonus',
  'plain-home',
  'long-home',
  'short-home',
  'russian',
  'edited-home',
  'wheel-locked',
  'wheel-small',
  'wheel-large',
  'wheel-minute',
  'grant-pending',
  'grant-fails',
  'plain-lobby',
  'casino-tab',
  'launch-html',
  'unlaunchable',
  'one-method',
  'many-methods',
  'sportsbook-expires',
  'sportsbook-503',
  'plain-cashier',
  'deposit-fails',
  'withdrawal-fails',
  'proof-refused',
  'exclusion-ignored',
  'long-history',
  'withdrawal-page',
  'withdrawal-terms',
  'late-withdrawals',
  'late-transfers',
  'fee-none',
  'fee-always',
  'fee-exhausted',
  'blocking-bonus',
] as const;

export type Situation = (typeof SITUATIONS)[number];

/** What can happen to one operation alone: `fails:CreateDeposit`, `refused:ChangePassword=pam.errors.wrong_password`. */
export const OPERATION_SITUATIONS = [
  'slow',
  'late',
  'offline',
  'fails',
  'refused',
  'declined',
  'lost',
  'broken',
  'empty',
  'gap',
] as const;

export type OperationSituation = (typeof OPERATION_SITUATIONS)[number];

/** What may stand behind the "=", and whether it has to. */
const VALUES: Partial<Record<OperationSituation, { form: RegExp; isNeeded?: true }>> = {
  slow: { form: /^[\d.]+$/ },
  late: { form: /^[\d.]+$/ },
  lost: { form: /^[\d.]+$/ },
  broken: { form: /^[\d.]+$/ },
  refused: { form: /./, isNeeded: true },
  gap: { form: /./, isNeeded: true },
};

/** Where code generation puts a module for each operation of the application. */
const documentFolders = ['federated', 'content'].map((catalogue) =>
  join(__dirname, `../src/shared/api/${catalogue}/generated/documents`),
);

export const operationNames = (): string[] =>
  documentFolders
    .flatMap((folder) => readdirSync(folder))
    .flatMap((file) => /^(?:query|mutation)\.(\w+)\.ts$/.exec(file)?.[1] ?? [])
    .sort();

function check(text: string): void {
  if (SITUATIONS.some((situation) => situation === text)) return;
  const [, name, operation = '', value] = /^([\w-]+):(\w+)(?:=([\w.]+))?$/.exec(text) ?? [];
  const kind = OPERATION_SITUATIONS.find((known) => known === name);
  if (!kind) {
    const known = [...SITUATIONS, ...OPERATION_SITUATIONS.map((name) => `${name}:OPERATION`)];
    throw new Error(`Unknown situation "${text}". Known: ${known.join(', ')}`);
  }
  if (!operationNames().includes(operation)) throw new Error(`No operation is called "${operation}"`);
  const { form, isNeeded } = VALUES[kind] ?? {};
  if (value ? !form?.test(value) : isNeeded)
    throw new Error(
      `"${text}": "refused" needs an error key behind "=" and "gap" a path; "slow", "late", "lost" and "broken" may have seconds`,
    );
}

/** The situations named in a text, joined by commas. An unknown name is an error: a test must not pass by a typo. */
export function readSituations(text: string | null | undefined): string[] {
  const situations = (text ?? '').split(',').filter(Boolean);
  situations.forEach(check);
  return situations;
}

/** Whether something happens to an operation, and what stands behind its "=". */
export function situationOf(situations: string[], wanted: OperationSituation, operation: string) {
  const found = situations.find((situation) => situation.split('=')[0] === `${wanted}:${operation}`);
  return { happens: !!found, key: found?.split('=')[1] };
}
