/**
 * Whether something stored at `timestamp` may still be used; both in milliseconds. A time far in the future is
 * invalid: the phone's clock was wrong then.
 */
export function isCacheValid(timestamp: number | undefined, ttl: number | undefined): boolean {
  return !!timestamp && ttl !== undefined && Math.abs(Date.now() - timestamp) < ttl;
}
