import { allSettled } from './settledResults';

test('the fallback returns the same as the engine’s own function', async () => {
  const inputs = () => new Set<unknown>([1, Promise.resolve('two'), Promise.reject(new Error('three'))]);
  expect(await allSettled(inputs())).toEqual(await Promise.allSettled(inputs()));
});
