import { serverNow, setServerTime } from '@/shared/session';

/** A token with less time left than this is refreshed before a request leaves with it. */
const EXPIRY_MARGIN_MS = 120_000;
/** A token that the server has just given is good for this long, whatever the clocks say. */
const FRESH_MS = 60_000;

type Claims = { exp?: unknown; iat?: unknown };

/** The claims of a JSON Web Token, unverified; none for any other text. */
function readClaims(token: string): Claims {
  try {
    const payload = token.split('.')[1] ?? '';
    const claims: unknown = JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/')));
    return typeof claims === 'object' && claims !== null ? claims : {};
  } catch {
    return {};
  }
}

/** Milliseconds that only ever grow, whatever the player does to the device's clock. */
export const monotonicNow = () => performance.now();

/** Measures the server's clock by a token that has just come from it. */
export function measureServerClock(accessToken: string): void {
  const { iat } = readClaims(accessToken);
  if (typeof iat === 'number') setServerTime(iat * 1_000);
}

/** `adoptedAt`: when the server gave the token, on the monotonic clock; absent for a stored one. */
export function isAccessTokenExpiring(accessToken: string, adoptedAt: number | undefined): boolean {
  if (adoptedAt !== undefined && monotonicNow() - adoptedAt < FRESH_MS) return false;
  const { exp } = readClaims(accessToken);
  if (typeof exp !== 'number') return false;
  return exp * 1_000 - serverNow() < EXPIRY_MARGIN_MS;
}
