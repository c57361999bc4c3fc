import { askAgain } from './askAgain';
import { poll } from './poll';

test('a server in trouble is asked more rarely, until it has answered or may be back', async () => {
  jest.useFakeTimers();
  let isBroken = true;
  const task = jest.fn(async () => {
    if (isBroken) throw new Error('Down');
  });
  const runsWithin = async (ms: number) => {
    task.mockClear();
    await jest.advanceTimersByTimeAsync(ms);
    return task.mock.calls.length;
  };
  const stop = poll(task, 5_000);
  expect(await runsWithin(65_000)).toBe(4);
  expect(await runsWithin(60_000)).toBe(2);
  isBroken = false;
  task.mockClear();
  askAgain();
  askAgain();
  expect(task).toHaveBeenCalledTimes(1);
  expect(await runsWithin(60_000)).toBe(12);
  stop();
});
