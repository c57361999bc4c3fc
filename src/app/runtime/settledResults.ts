/** Waits for all; one record each, in their order. */
export const allSettled = <T>(inputs: Iterable<T>): Promise<PromiseSettledResult<Awaited<T>>[]> =>
  Promise.all(
    Array.from(inputs, (input) =>
      Promise.resolve(input).then(
        (value) => ({ status: 'fulfilled' as const, value }),
        (reason: unknown) => ({ status: 'rejected' as const, reason }),
      ),
    ),
  );

export function installSettledResults(): void {
  if (typeof Promise === 'function' && !Promise.allSettled) {
    Object.defineProperty(Promise, 'allSettled', { value: allSettled, configurable: true, writable: true });
  }
}
