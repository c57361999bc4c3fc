import { seam } from '@test/seam';
import { apolloClient } from '@/shared/api';
import { askAgain } from '@/shared/lib/askAgain';
import {
  loadNextPageOfCategory,
  refetchLoadedCategories,
  useGamesByCategoryStore as useStore,
} from './useGamesByCategoryStore';

type Variables = { slug: string; limit: number; page: number };
type Request = Variables & { answer: (answer: unknown) => void };

const requests: Request[] = [];
const settle = () => new Promise((resolve) => setTimeout(resolve));
const asked = () => requests.map(({ slug, page, limit }) => `${slug} ${page}/${limit}`);
const shown = (slug: string) =>
  useStore
    .getState()
    .categories[slug]?.games.map(({ id }) => id)
    .join();

/** Answers the oldest open request with games of these ids. */
async function answer(ids: string, hasNextPage = true) {
  const request = requests.shift();
  const items = [...ids].map((id) => ({ id }));
  request?.answer({ data: { gamesByCategoryv2: { items, hasNextPage, page: request.page } } });
  await settle();
}

beforeEach(() => {
  requests.length = 0;
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(apolloClient, 'query').mockImplementation(
    ({ variables }) =>
      new Promise((resolve) => {
        requests.push({ ...(variables as Variables), answer: resolve as Request['answer'] });
      }) as never,
  );
});

test('a copy that is weeks old shows at once, then the new first page', async () => {
  const data = {
    games: [{ id: 'o' }],
    total: 1,
    page: 1,
    hasNextPage: false,
    title: '',
    showRestGames: false,
  };
  seam.state.stored.set('gamesByCategory.v4.old.settings', JSON.stringify({ data, limit: 10 }));
  seam.state.stored.set('gamesByCategory.v4.old.timestamp', '1');
  const loaded = useStore.getState().loadWithCache('old', 10);
  await settle();
  expect(shown('old')).toBe('o');
  await answer('n');
  await loaded;
  expect(shown('old')).toBe('n');
  expect(seam.state.stored.get('gamesByCategory.v4.old.settings')).toContain('"limit":10');
});

test('pages follow one another, each game once; a new first page starts over', async () => {
  const { loadWithCache, refetch } = useStore.getState();
  void loadWithCache('slots', 10);
  await settle();
  // Requested before the first page has arrived: it waits for that.
  const next = [loadNextPageOfCategory('slots'), loadNextPageOfCategory('slots')];
  await settle();
  expect(asked()).toEqual(['slots 1/10']);
  await answer('ab');
  expect(asked()).toEqual(['slots 2/10']);
  await answer('bc');
  await Promise.all(next);
  expect(shown('slots')).toBe('a,b,c');

  void loadNextPageOfCategory('slots');
  await settle();
  void refetch('slots', 10);
  await settle();
  const [late] = requests.splice(0, 1);
  await answer('x', false);
  late?.answer({ data: { gamesByCategoryv2: { items: [{ id: 'late' }] } } });
  await settle();
  expect(shown('slots')).toBe('x');
  await loadNextPageOfCategory('slots');
  expect(requests).toEqual([]);
});

test('a first page that is asked for again later takes no page from a player who has scrolled on', async () => {
  const { refetch } = useStore.getState();
  void refetch('cards', 10);
  await settle();
  await answer('ab');
  void refetch('cards', 10);
  await settle();
  requests.shift()?.answer({ data: null });
  await settle();
  askAgain();
  void loadNextPageOfCategory('cards');
  await settle();
  const [again] = requests.splice(0, 1);
  await answer('cd');
  requests.push(...(again ? [again] : []));
  await answer('xab');
  expect(shown('cards')).toBe('x,a,b,c,d');
  void loadNextPageOfCategory('cards');
  await settle();
  expect(asked()).toEqual(['cards 3/10']);
});

test('after a tunnel the first page and the next are asked for together, and both are shown', async () => {
  const { refetch } = useStore.getState();
  void refetch('dice', 10);
  await settle();
  await answer('ab');
  void refetch('dice', 10);
  await settle();
  requests.shift()?.answer({ data: null });
  await settle();
  askAgain();
  void loadNextPageOfCategory('dice');
  await settle();
  await answer('ab');
  await answer('cd');
  await answer('cd');
  expect(shown('dice')).toBe('a,b,c,d');
});

test('a larger page size loads again, a smaller one does not', async () => {
  const { refetch } = useStore.getState();
  void refetch('live', 10);
  void refetch('live', 10);
  void refetch('live', 45);
  await settle();
  expect(asked()).toEqual(['live 1/10']);
  await answer('a');
  expect(asked()).toEqual(['live 1/45']);
  await answer('b');
  expect(requests).toEqual([]);
});

test('what was loaded is refreshed four at a time', async () => {
  const slugs = [...'123456'];
  useStore.setState({ categories: {} });
  for (const slug of slugs) {
    void useStore.getState().loadWithCache(slug, 10);
    await settle();
    await answer('a');
  }
  void refetchLoadedCategories();
  await settle();
  expect(requests).toHaveLength(4);
  for (let each = 0; each < 4; each++) await answer('a');
  expect(asked()).toEqual(['5 1/10', '6 1/10']);
});
