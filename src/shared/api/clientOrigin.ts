import { AppConfig } from '@/shared/config';

/** The site's origin stands behind its endpoint's: "https://api.site.com/graphql" gives "https://site.com". */
export function inferPublicOriginFromApiUrl(apiUrl: string): string | undefined {
  if (!URL.canParse(apiUrl)) return undefined;
  const { protocol, host } = new URL(apiUrl);
  const publicHost = host.replace(/^api-v2\./, '').replace(/^api\./, '');
  return publicHost === host ? undefined : `${protocol}//${publicHost}`;
}

export function resolveClientOrigin(): string | undefined {
  return (
    inferPublicOriginFromApiUrl(AppConfig.FEDERATED_APOLLO_URL) ??
    inferPublicOriginFromApiUrl(AppConfig.APOLLO_URL)
  );
}
