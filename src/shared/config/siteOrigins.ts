type Settings = Partial<
  Record<'FEDERATED_APOLLO_URL' | 'APOLLO_URL' | 'SITE_ORIGIN' | 'SITE_FAMILIES', string>
>;

/**
 * "part,part=origin,origin; part=origin": an endpoint whose host contains a part belongs to the origins beside it.
 */
const familiesOf = (text = '') =>
  text.split(';').map((family) =>
    family.split('=').map((list) =>
      list
        .split(',')
        .map((item) => item.trim())
        .filter(Boolean),
    ),
  );

/** The site of an endpoint: "https://api.site.com/graphql" belongs to "https://site.com". */
export function siteOriginBehind(endpoint: string): string | undefined {
  if (!URL.canParse(endpoint)) return undefined;
  const { protocol, host } = new URL(endpoint);
  return host ? `${protocol}//${host.replace(/^(api-v2\.)?(api\.)?/, '')}` : undefined;
}

export function siteOriginsOf(settings: Settings): string[] {
  const origin = siteOriginBehind(settings.FEDERATED_APOLLO_URL || settings.APOLLO_URL || '');
  if (!origin) return settings.SITE_ORIGIN ? [settings.SITE_ORIGIN] : [];

  const { host } = new URL(origin);
  for (const [parts = [], origins = []] of familiesOf(settings.SITE_FAMILIES)) {
    if (parts.some((part) => host.includes(part))) return origins;
  }
  return [`https://${host}`];
}
