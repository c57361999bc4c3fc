/** An access token like the server's, which expires after this many seconds. */
export function accessToken(lifeSeconds: number, claims: Record<string, unknown> = {}): string {
  const iat = Math.floor(Date.now() / 1_000);
  return `header.${btoa(JSON.stringify({ iat, exp: iat + lifeSeconds, ...claims }))}.signature`;
}
