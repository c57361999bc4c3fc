import { serverNow, setServerTime } from '@/shared/session';

/** A token that expires sooner than this is refreshed before a request uses it. */
const EXPIRY_MARGIN_MS = 120_000;
/** A token that the server has just issued is valid for at least this long, even if the clocks disagree. */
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

/** Milliseconds on a monotonic clock, which ignores changes of the device's time. */
export const monotonicNow = () => performance.now();

/** Measures the server's clock by a token that it has just issued. */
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
