/**
 * The log can be shared, so it keeps only texts that are known to be harmless: operations, ids, states and errors.
 * All other texts are masked, also in new fields; numbers, booleans and field names stay.
 */
const MASK = '•••';

const HARMLESS_MEMBERS: ReadonlySet<string> = new Set(
  `operationName query __typename message key path
  id ids slug categorySlug categorySlugs gameSlug route gameCode betId campaignId paymentMethod paymentMethodId
  transactionId withdrawalId spinId wheelId bannerIds qabIds cardIds categoryIds
  type subType status statuses kycStatus userBonusStatus transactionType bonusType bonusChoice deliveryMethod
  contactMode mode device os currency currencyId lang language iso provider aggregator paymentSystem simpleFields
  createdAt updatedAt acceptedAt activatedAt expiredAt canceledAt resetAt sessionExpiry startDate endDate from to
  appVersion minVersion nativeVersion`.split(/\s+/),
);

const HARMLESS_HEADERS =
  /^(accept.*|age|cache-control|cf-ray|connection|content-.*|date|etag|expires|origin|retry-after|server|user-agent|vary|via|x-(cache|request-id))$/i;

/** A text, with the colon behind it when it names a member, or a number. The last text may be cut off. */
const TOKEN = /"((?:[^"\\]|\\.)*)"?(\s*:)?|-?\d[\d.eE+-]*/g;

function maskJson(json: string): string {
  let member = '';
  return json.replace(TOKEN, (token, text?: string, colon?: string) => {
    if (colon) {
      member = text ?? '';
      return token;
    }
    const isHarmless = text === undefined ? !/code$/i.test(member) : !text || HARMLESS_MEMBERS.has(member);
    return isHarmless ? token : `"${MASK}"`;
  });
}

/** Query parameters can give access to a player's pages. */
export const maskAddress = (address: string): string =>
  address.replace(/([?&#][^=&#]*=)[^&#]*/g, `$1${MASK}`);

/** Anything but JSON contains no player's data: a picture, or the error page of a server that is down. */
export const maskBody = (body: string): string => (/^\s*[[{"]/.test(body) ? maskJson(body) : body);

export function maskHeaders(headers: Headers): Record<string, string> {
  const masked: Record<string, string> = {};
  headers.forEach((value, name) => {
    masked[name] = HARMLESS_HEADERS.test(name) ? value : MASK;
  });
  return masked;
}
