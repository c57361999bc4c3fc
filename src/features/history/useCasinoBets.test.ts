import { ServerProviders, serveFromSandbox } from '@test/sandbox';
import { serverWrapper, settle } from '@test/server';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useCasinoBets } from './useCasinoBets';

const sandbox = serveFromSandbox();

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

const nothing = { data: { getCasinoBets: null } };

test.each<[string, object]>([
  ['null', nothing],
  ['null beside an error', { ...nothing, errors: [{ message: 'No', path: ['getCasinoBets'] }] }],
  ['a lost connection', new Error('lost')],
])('%s is a failure, also of a later page, and removes no bet from the list', async (_, answer) => {
  await sandbox.signIn();
  sandbox.setSituation('long-history');
  sandbox.answer({ GetCasinoBets: answer });
  const { result } = renderHook(() => useCasinoBets({}), { wrapper: ServerProviders });
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(result.current.data).toBeUndefined();

  sandbox.answer({});
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.data).toHaveLength(20));
  sandbox.answer({ GetCasinoBets: answer });
  await act(() => expect(result.current.loadNextPage()).rejects.toBeTruthy());
  await act(() => expect(result.current.refetch()).rejects.toBeTruthy());
  await settle();
  expect(result.current.data).toHaveLength(20);

  sandbox.answer({});
  await act(() => result.current.loadNextPage());
  await waitFor(() => expect(result.current.data).toHaveLength(40));
});
