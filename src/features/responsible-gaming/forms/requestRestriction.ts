export type Restriction =
  | { kind: 'depositLimits'; periodType: string; amount: string; password: string }
  | { kind: 'timeOut'; periodType: string; reason: string; password: string }
  /** Whole amounts a month; a measure that is left out sets no limit. */
  | { kind: 'selfLimiting'; bets?: string; net?: string };

/** The server's notices about deposits once a restriction is active. */
export type RestrictionAnswer = { limitReached?: boolean; accessRestricted?: boolean };

/**
 * Sends a restriction. The server has no operation for any of them yet, so each one fails here: nobody may believe in
 * a limit that does not exist.
 */
export async function requestRestriction({ kind }: Restriction): Promise<RestrictionAnswer> {
  throw new Error(`The server has no operation for "${kind}"`);
}
