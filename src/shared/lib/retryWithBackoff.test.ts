import { retryWithBackoff } from './retryWithBackoff';

beforeEach(() => jest.useFakeTimers());

const setUp = (shouldRetry = true) => {
  const start = Date.now();
  const attemptsAt: number[] = [];
  const work = new AbortController();
  const result = retryWithBackoff(
    async () => {
      attemptsAt.push((Date.now() - start) / 1_000);
      throw new Error('down');
    },
    { signal: work.signal, shouldRetry: () => shouldRetry },
  ).catch((failure: Error) => failure.message);
  return { attemptsAt, work, result };
};

test('waits longer after each failure, up to a minute, and never gives up', async () => {
  const { attemptsAt, work, result } = setUp();
  await jest.advanceTimersByTimeAsync(200_000);
  expect(attemptsAt).toEqual([0, 1, 3, 7, 15, 31, 61, 121, 181]);
  work.abort();
  await expect(result).resolves.toBe('Retry cancelled');
  expect(jest.getTimerCount()).toBe(0);
});

test('stops at a failure that a retry cannot fix', async () => {
  const { attemptsAt, result } = setUp(false);
  await expect(result).resolves.toBe('down');
  expect(attemptsAt).toEqual([0]);
});
