import { AppConfig } from '@/shared/config';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { errorReporting } from '@/shared/platform/errorReporting';
import { storage } from '@/shared/platform/storage';

type SealPayload = {
  sealId: string;
  stamp: string;
  verificationBase: string;
  fileToken: string;
  imageStatus: string;
};

/** Where the seal's picture is, and the page that confirms it. */
export type SealData = { imageUrl: string; verificationUrl: string };

type StoredSeal = { zovorozId: string; domain: string; payload: SealPayload; updatedAt: number };

const CACHE_KEY = 'ZOVOROZ_BADGE_CACHE_V1';
const CACHE_LIFETIME_MS = 24 * 60 * 60 * 1_000;

/** The id becomes part of a host: anything else in it would lead to another server. */
export const isLicenceId = (id: string | null | undefined): id is string => /^[a-z\d-]+$/i.test(id ?? '');

/** The seal of a licence, as the authority's script describes it. Undefined when it can't be loaded. */
export async function fetchZovorozSealData(licenceId: string): Promise<SealData | undefined> {
  const domain = getSiteDomain();
  if (!domain || !AppConfig.ZOVOROZ_SEAL_ORIGIN) return undefined;
  const stored = readStoredSeal(licenceId);
  if (stored) return describeSeal(stored);
  try {
    const response = await fetch(`${sealOrigin(licenceId)}/anj-seal.js`);
    const payload = response.ok ? extractSealPayload(await response.text()) : undefined;
    if (!payload) return undefined;
    const seal: StoredSeal = { zovorozId: licenceId, domain, payload, updatedAt: Date.now() };
    storage.set(CACHE_KEY, JSON.stringify(seal));
    return describeSeal(seal);
  } catch (error) {
    errorReporting.captureException(error);
    return undefined;
  }
}

/** Each licence has a host of its own. */
const sealOrigin = (licenceId: string): string =>
  AppConfig.ZOVOROZ_SEAL_ORIGIN.replace('://', `://${licenceId}.`);

const getSiteDomain = (): string | undefined =>
  URL.canParse(AppConfig.APOLLO_URL)
    ? new URL(AppConfig.APOLLO_URL).hostname.replace(/^api(-v2)?\./, '')
    : undefined;

function readStoredSeal(licenceId: string): StoredSeal | undefined {
  try {
    const seal: Partial<StoredSeal> | null = JSON.parse(storage.getString(CACHE_KEY) ?? 'null');
    const isUsable =
      seal?.zovorozId === licenceId && !!seal.payload && isCacheValid(seal.updatedAt, CACHE_LIFETIME_MS);
    return isUsable ? (seal as StoredSeal) : undefined;
  } catch {
    return undefined;
  }
}

function describeSeal({ zovorozId, domain, payload }: StoredSeal): SealData {
  const { sealId, stamp, verificationBase, fileToken, imageStatus } = payload;
  const picture = `${stamp}-${domain}-${sealId}-${fileToken}?status=${imageStatus}`;
  return {
    imageUrl: `${sealOrigin(zovorozId)}/sealassets/${picture}`,
    verificationUrl: `${verificationBase}?domain=${domain}&seal_id=${sealId}&stamp=${stamp}`,
  };
}

/** Picks out of the script what addresses the seal. The script itself never runs. */
export function extractSealPayload(script: string): SealPayload | undefined {
  const [, sealId, stamp] = /seal_id=([\da-f]+)&stamp=([\da-f]+)/i.exec(script) ?? [];
  if (!sealId || !stamp) return undefined;
  return {
    sealId,
    stamp,
    verificationBase: /https:\/\/verification\.[a-z\d.-]+\/validate/i.exec(script)?.[0] ?? '',
    fileToken: /-([a-z\d%]+)\?status=[\w-]/i.exec(script)?.[1] ?? '',
    imageStatus: /\?status=([\w-]+)/i.exec(script)?.[1] ?? '',
  };
}
