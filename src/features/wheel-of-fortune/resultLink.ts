import { isHttpUrl } from '@/shared/lib/urls';

export type ResultLink = { kind: 'app'; href: string } | { kind: 'web'; url: string };

/** The link of a result's button: the application's own link first, else the site's. */
export function resolveResultLink(
  appLink: string | null | undefined,
  webLink: string | null | undefined,
): ResultLink | undefined {
  const href = appLink?.trim();
  if (href) return { kind: 'app', href };
  const url = webLink?.trim();
  if (!url) return undefined;
  return isHttpUrl(url) ? { kind: 'web', url } : { kind: 'app', href: url };
}
