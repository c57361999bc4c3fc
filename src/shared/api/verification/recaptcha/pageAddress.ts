function originOf(url: string): string | undefined {
  try {
    return new URL(url).origin;
  } catch {
    return undefined;
  }
}

const withoutSlash = (url: string) => url.replace(/\/$/, '');

/** The two addresses under which an inline page stands; it has no business at any other. */
export const isOwnAddress = (url: string, baseUrl: string): boolean =>
  url === 'about:blank' || withoutSlash(url) === withoutSlash(baseUrl);

/** A message from there was not sent by our page. Some systems tell no address for inline pages. */
export function isForeignAddress(url: string, baseUrl: string): boolean {
  if (!url || url === 'about:blank') return false;
  const origin = originOf(url);
  return !origin || origin !== originOf(baseUrl);
}
