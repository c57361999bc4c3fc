/** Scheme, host and port, and the rest. Read by hand: `URL` is incomplete in some engines of phones. */
const ADDRESS = /^([a-z][a-z\d+.-]*:)\/\/(?:[^/?#\\\s]*@)?([^/?#@\\\s]+)(.*)$/is;

/** The address of a game's page on another origin, for markets that reach the games through a proxy. */
export function replaceUrlDomain(url: string, proxyOrigin: string | null | undefined): string {
  const [, , , rest] = ADDRESS.exec(url) ?? [];
  const [, scheme, host] = ADDRESS.exec(proxyOrigin ?? '') ?? [];
  if (rest === undefined || !host) return url;
  return `${scheme}//${host}${rest.startsWith('/') ? '' : '/'}${rest}`;
}
