import { getSiteOrigins } from '@/shared/config';

/** Hosts of the brand's sites, with their ports: payment pages return there. */
export const getSiteHosts = (): string[] => getSiteOrigins().map((origin) => new URL(origin).host);
