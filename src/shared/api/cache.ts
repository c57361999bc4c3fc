import { type FieldMergeFunction, InMemoryCache } from '@apollo/client';

type Page = { page?: number | null; items?: unknown[] | null };

/** Pages follow one another in one list; only the number of the page read last tells whether one is new. */
export const queriesWithItemsFieldMerge: FieldMergeFunction<Page | null> = (stored, incoming) => {
  if (!stored) return incoming;
  if (!incoming || stored.page === incoming.page) return stored;
  return { ...incoming, items: [...(stored.items ?? []), ...(incoming.items ?? [])] };
};

/** An answer without the configuration tells the screens that read it nothing; only a refetch replaces it. */
const keepConfig: FieldMergeFunction = (stored, incoming, { mergeObjects, readField }) => {
  if (!stored) return incoming;
  return incoming && readField('data', incoming) ? mergeObjects(stored, incoming) : stored;
};

/** A failed answer leaves the list that was read before, and still tells of the failure. */
const keepItems: FieldMergeFunction = (stored, incoming, { mergeObjects, readField }) => {
  if (!stored) return incoming;
  if (!incoming) return stored;
  const isFailure = readField('success', incoming) === false;
  return isFailure ? { ...incoming, items: readField('items', stored) } : mergeObjects(stored, incoming);
};

export const createCache = () =>
  new InMemoryCache({
    possibleTypes: { PromoItem: ['UserBonus', 'Bonus'] },
    typePolicies: {
      Query: {
        fields: {
          // Several queries read different parts of these objects, which have no id: each adds to the others'.
          getAppConfig: { merge: keepConfig },
          promoPageBonuses: { merge: keepItems },
          categoryPlacementv2: { merge: true },
          getCasinoBets: { keyArgs: ['page'], merge: queriesWithItemsFieldMerge },
          getWithdrawals: { keyArgs: ['page'], merge: queriesWithItemsFieldMerge },
          getFinTransactions: {
            keyArgs: ['input', ['from', 'to', 'transactionType']],
            merge: queriesWithItemsFieldMerge,
          },
          gamesv2: {
            keyArgs: ['input', ['gameIds', 'providerName', 'slug', 'name', 'excludeId', 'sort']],
            merge: queriesWithItemsFieldMerge,
          },
          gamesByCategoryv2: { keyArgs: ['input', ['slug', 'page']], merge: false },
        },
      },
      AppConfigV2: { merge: true },
      CategoryPlacement: { merge: true },
      WinnerTableRow: { keyFields: false },
      WinnersTableResponse: { fields: { items: { merge: false } } },
    },
  });

export const cache = createCache();
