/** Whether something stored at `timestamp` may still be used; both in milliseconds. */
export function isCacheValid(timestamp: number | undefined, ttl: number | undefined): boolean {
  return !!timestamp && ttl !== undefined && timestamp + ttl > Date.now();
}
