/**
 * What the request chain costs compared with the bare client: `npm run bench:chain`. Sends 1,000 parallel queries,
 * each answered at once, through both in turn. Without the cache, whose work is the same for both and would hide the
 * difference.
 */
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { apolloClient } from '@/shared/api';
import { GetGamesForWinnersPaneDocument } from '@/shared/api/federated/generated/documents';
import { registerSession } from '@/shared/session';

const QUERIES = 1_000;
const ROUNDS = 15;
const LIMIT = 1.25;

const game = (id: number) => ({
  __typename: 'GameV2',
  id: String(id),
  name: `Game ${id}`,
  gameId: id,
  provider: 'Provider',
  slug: `game-${id}`,
  demoAvailable: true,
  seo: null,
  icon: { __typename: 'MediaV2', url: `https://site.example/${id}.png` },
  providerIcon: null,
  aggregator: 'alaro',
  externalId: String(id),
  gameProxyUrl: null,
  excludeFromBonuses: false,
  customTags: [],
});
const answer = JSON.stringify({
  data: {
    gamesv2: {
      __typename: 'GamesPage',
      items: Array.from({ length: 10 }, (_, index) => game(index)),
      page: 1,
      hasNextPage: false,
      total: 10,
    },
  },
});

async function time(client: ApolloClient): Promise<number> {
  await client.clearStore();
  const start = performance.now();
  await Promise.all(
    Array.from({ length: QUERIES }, (_, index) =>
      client.query({
        query: GetGamesForWinnersPaneDocument,
        variables: { slug: String(index) },
        fetchPolicy: 'no-cache',
      }),
    ),
  );
  return performance.now() - start;
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

test('the request chain costs little', async () => {
  const headers = { 'content-type': 'application/json' };
  globalThis.fetch = async () => new Response(answer, { headers });
  registerSession({
    epoch: () => 1,
    getRequestAccessToken: async () => 'token',
    recoverFromAuthError: async () => false,
    forceLogoutOnSessionRevoked: async () => {},
  });
  const bareClient = new ApolloClient({
    cache: new InMemoryCache(),
    link: new HttpLink({ uri: 'http://localhost/graphql' }),
  });

  const bare: number[] = [];
  const chained: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    bare.push(await time(bareClient));
    chained.push(await time(apolloClient));
  }
  const [bareTime, chainTime] = [median(bare), median(chained)];
  process.stdout.write(
    `${QUERIES} queries: bare client ${bareTime.toFixed(0)} ms, chain ${chainTime.toFixed(0)} ms\n`,
  );
  expect(chainTime / bareTime).toBeLessThan(LIMIT);
}, 120_000);
