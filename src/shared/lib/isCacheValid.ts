/**
 * Whether something stored at `timestamp` may still be used; both in milliseconds. Far in the future is no age: the
 * phone's clock was wrong then.
 */
export function isCacheValid(timestamp: number | undefined, ttl: number | undefined): boolean {
  return !!timestamp && ttl !== undefined && Math.abs(Date.now() - timestamp) < ttl;
}
