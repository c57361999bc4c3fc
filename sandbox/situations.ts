/** The named situations that a test or a curious developer can put a client into; README.md says what each does. */
export const SITUATIONS = [
  'slow',
  'offline',
  'http-503',
  'server-error',
  'empty',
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
  'deposit-fails',
  'withdrawal-fails',
] as const;

export type Situation = (typeof SITUATIONS)[number];

/** The situations named in a text, joined by commas. An unknown name is an error: a test must not pass by a typo. */
export function readSituations(text: string | null | undefined): Situation[] {
  return (text ?? '')
    .split(',')
    .filter(Boolean)
    .map((name) => {
      const known = SITUATIONS.find((situation) => situation === name);
      if (!known) throw new Error(`Unknown situation "${name}". Known: ${SITUATIONS.join(', ')}`);
      return known;
    });
}
