import { serverWrapper, settle } from '@test/server';
import { act, renderHook } from '@testing-library/react-native';
import { useCasinoBets } from './useCasinoBets';

type Input = { input: { page: number; pageSize: number } };

/** Answers arrive in the order that the test chooses; each shows the server's state at the time of its request. */
function createServer() {
  let newest = 70;
  const waiting: (() => void)[] = [];
  const ids = () => Array.from({ length: newest }, (_, index) => newest - index);
  const getCasinoBets = ({ input: { page, pageSize } }: Input) => {
    const items = ids().slice((page - 1) * pageSize, page * pageSize);
    const nextPage = page * pageSize < newest ? page + 1 : null;
    const answer = {
      items: items.map((id) => ({ betId: `${id}`, betAmount: id })),
      page,
      pageSize,
      nextPage,
    };
    return new Promise((resolve) => waiting.push(() => resolve(answer)));
  };
  return {
    root: { getCasinoBets },
    addBet: () => {
      newest += 1;
    },
    release: (index: number) => waiting.splice(index % Math.max(waiting.length, 1), 1)[0]?.(),
    isBusy: () => waiting.length > 0,
  };
}

/** The same numbers for the same seed. */
const numbersFrom = (seed: number) => () => {
  seed = (seed * 48271) % 2147483647;
  return seed;
};

test('in any order of pages, reloads and new bets, each bet is listed once and none is missing', async () => {
  for (let seed = 1; seed <= 25; seed++) {
    const next = numbersFrom(seed * 7919);
    const server = createServer();
    const { result, unmount } = renderHook(() => useCasinoBets({}), {
      wrapper: serverWrapper('federated', server.root),
    });
    const steps = [
      () => server.addBet(),
      () => void result.current.refetch().catch(() => {}),
      () => void (result.current.hasNextPage && result.current.loadNextPage().catch(() => {})),
      () => server.release(next()),
      () => server.release(next()),
    ];
    for (let step = 0; step < 25; step++) {
      await act(async () => steps[next() % steps.length]?.());
      await act(async () => new Promise((resolve) => setTimeout(resolve)));
    }
    while (server.isBusy()) {
      server.release(0);
      await act(async () => new Promise((resolve) => setTimeout(resolve)));
    }
    await settle();
    const shown = (result.current.data ?? []).map(({ betId }) => Number(betId));
    const [first = 0] = shown;
    expect({ seed, shown }).toEqual({ seed, shown: shown.map((_, index) => first - index) });
    expect(shown.length).toBeGreaterThanOrEqual(20);
    unmount();
  }
}, 60_000);
