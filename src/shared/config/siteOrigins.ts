type Settings = Partial<
  Record<'FEDERATED_APOLLO_URL' | 'APOLLO_URL' | 'SITE_ORIGIN' | 'SITE_FAMILIES', string>
>;

/** "part,part=origin,origin; part=origin": an endpoint whose host contains a part belongs to the sites beside it. */
const familiesOf = (text = '') =>
  text.split(';').map((family) =>
    family.split('=').map((list) =>
      list
        .split(',')
        .map((item) => item.trim())
        .filter(Boolean),
    ),
  );

export function siteOriginsOf(settings: Settings): string[] {
  const endpoint = settings.FEDERATED_APOLLO_URL || settings.APOLLO_URL;
  const unknown = settings.SITE_ORIGIN ? [settings.SITE_ORIGIN] : [];
  if (!endpoint || !URL.canParse(endpoint)) return unknown;

  const host = new URL(endpoint).host.replace(/^api-v2\./, '').replace(/^api\./, '');
  for (const [parts = [], origins = []] of familiesOf(settings.SITE_FAMILIES)) {
    if (parts.some((part) => host.includes(part))) return origins;
  }
  return host ? [`https://${host}`] : unknown;
}
