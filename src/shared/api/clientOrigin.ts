import { AppConfig, siteOriginBehind } from '@/shared/config';

/** The site that requests send as their origin. An endpoint without a site, such as the sandbox, has none. */
export const resolveClientOrigin = (): string | undefined =>
  [AppConfig.FEDERATED_APOLLO_URL, AppConfig.APOLLO_URL]
    .map((endpoint) => ({ endpoint, site: siteOriginBehind(endpoint) }))
    .find(({ endpoint, site }) => site && !endpoint.startsWith(site))?.site;
