import {
  type FieldFunctionOptions,
  type FieldMergeFunction,
  type FieldPolicy,
  InMemoryCache,
  type Reference,
} from '@apollo/client';

type Page = { items?: readonly (Reference | null)[] | null };
type Pages = Record<number, Page>;

const argumentsOf = (args: FieldFunctionOptions['args']): Record<string, unknown> =>
  args?.input ?? args ?? {};
const pageOf = (args: FieldFunctionOptions['args']) => Number(argumentsOf(args).page ?? 1);

/**
 * A list that the server sends in pages. A query for page 1, or without a page, reads all pages loaded so far, so a
 * screen calls `fetchMore` with the next number; a query for a later page reads that one alone. A new page 1 replaces
 * the list. Lists differ by all other arguments, including the page size.
 */
const pagedList: FieldPolicy<Pages | null, Page | null> = {
  keyArgs: (args) =>
    JSON.stringify(
      Object.entries(argumentsOf(args))
        .filter(([name, value]) => name !== 'page' && value !== undefined && value !== null)
        .sort(([one], [other]) => one.localeCompare(other)),
    ),
  merge(stored, incoming, { args }) {
    if (!incoming) return stored ?? null;
    const page = pageOf(args);
    return page > 1 ? { ...stored, [page]: incoming } : { 1: incoming };
  },
  read(stored, { args }) {
    if (!stored) return stored;
    const asked = pageOf(args);
    if (asked > 1) return stored[asked];
    const pages: Page[] = [];
    for (let page = stored[1]; page; page = stored[pages.length + 1]) pages.push(page);
    // New entries push others to the next page, where they appear again.
    const items = new Map(
      pages.flatMap((page) => page.items ?? []).map((item) => [item?.__ref ?? item, item]),
    );
    return pages.length > 1 ? { ...pages.at(-1), items: [...items.values()] } : pages[0];
  },
};

/** An answer without the configuration changes nothing for the screens that read it; only a refetch replaces it. */
const keepConfig: FieldMergeFunction = (stored, incoming, { mergeObjects, readField }) => {
  if (!stored) return incoming;
  const isGood = incoming && readField('data', incoming) && readField('success', incoming) !== false;
  return isGood ? mergeObjects(stored, incoming) : stored;
};

/** A failed answer keeps the list from before, and still reports the failure. */
const keepItems: FieldMergeFunction = (stored, incoming, { mergeObjects, readField }) => {
  if (!stored) return incoming;
  if (!incoming) return stored;
  const isGood = readField('success', incoming) !== false && readField('items', incoming);
  return mergeObjects(
    stored,
    // The home asks for the items alone.
    isGood ? { success: true, ...incoming } : { ...incoming, items: readField('items', stored) },
  );
};

/** All lists share their games: one that lacks a name or a picture must not take it from the others. */
const keepKnown = { merge: (stored: unknown, incoming: unknown) => incoming ?? stored ?? null };

export const createCache = () =>
  new InMemoryCache({
    possibleTypes: { PromoItem: ['UserBonus', 'Bonus'] },
    typePolicies: {
      Query: {
        fields: {
          // Several queries read different fields of these objects, which have no id, so their fields are merged.
          getAppConfig: { merge: keepConfig },
          promoPageBonuses: { merge: keepItems },
          categoryPlacementv2: { merge: true },
          gamesv2: pagedList,
          getCasinoBets: pagedList,
          getFinTransactions: pagedList,
          getWithdrawals: pagedList,
          wheelSpins: pagedList,
          // Its store holds the pages itself.
          gamesByCategoryv2: { merge: false },
        },
      },
      AppConfigV2: { merge: true },
      CategoryPlacement: { merge: true },
      GameV2: {
        fields: {
          name: keepKnown,
          icon: keepKnown,
          provider: keepKnown,
          providerIcon: keepKnown,
          seo: keepKnown,
        },
      },
      CasinoBet: { keyFields: ['betId'] },
      // Their ids are unique within their own list only.
      FaqQuestion: { keyFields: false },
      WinnerTableRow: { keyFields: false },
      WinnersTableResponse: { fields: { items: { merge: false } } },
    },
  });

export const cache = createCache();
