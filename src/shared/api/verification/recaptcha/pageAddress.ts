function originOf(url: string): string | undefined {
  try {
    return new URL(url).origin;
  } catch {
    return undefined;
  }
}

const withoutSlash = (url: string) => url.replace(/\/$/, '');

/** The two addresses of an inline page; it must not load any other. */
export const isOwnAddress = (url: string, baseUrl: string): boolean =>
  url === 'about:blank' || withoutSlash(url) === withoutSlash(baseUrl);

/** A message from another address, which our page did not send. Some systems report no address for inline pages. */
export function isForeignAddress(url: string, baseUrl: string): boolean {
  if (!url || url === 'about:blank') return false;
  const origin = originOf(url);
  return !origin || origin !== originOf(baseUrl);
}
