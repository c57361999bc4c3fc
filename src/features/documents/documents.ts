import type { BuildConfig } from '@/shared/config';

type Build = Pick<BuildConfig, 'DOCUMENTS_URL' | 'IS_KENYA' | 'IS_NIGERIA'>;

/** Title key and file name. Every market has its own version of these … */
const COMMON = [
  ['aboutUs', 'about-us'],
  ['terms', 'terms'],
  ['responsibleGambling', 'responsible-gambling'],
  ['privacy', 'privacy'],
  ['kyc', 'kyc'],
] as const;

/** … and these belong to one market alone. */
const NIGERIA = [
  ['welcome', 'welcome-bonus'],
  ['gamzix', 'gamzix-tournament'],
  ['smartSoft', 'smartsoft-tournament'],
  ['piggyTap', 'piggy-tap-tournament'],
  ['bigBang', 'big-bang-tournament'],
] as const;

/** The legal documents of a build, in the order in which they are listed. */
export function documentsOf({ DOCUMENTS_URL, IS_KENYA, IS_NIGERIA }: Build) {
  if (!DOCUMENTS_URL) return [];
  const document = (market: string, [title, file]: (typeof COMMON | typeof NIGERIA)[number]) => ({
    title,
    url: `${DOCUMENTS_URL}/${market}/${file}.pdf`,
  });
  const market = IS_KENYA ? 'kenya' : IS_NIGERIA ? 'nigeria' : 'default';
  return [
    ...COMMON.map((row) => document(market, row)),
    ...(IS_NIGERIA ? NIGERIA.map((row) => document('nigeria', row)) : []),
  ];
}

/** The file name of a PDF's address, as written there; nothing when the address does not end like a PDF. */
export const pdfNameOf = (url: string): string | undefined => /([^/]+)\.pdf$/.exec(url)?.[1];
