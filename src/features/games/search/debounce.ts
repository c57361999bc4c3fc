/** Calls `run` once the calls have paused for `waitMs`, with what the last one said. */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, waitMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const debounced = (...args: Args) => {
    cancel();
    timer = setTimeout(run, waitMs, ...args);
  };
  return Object.assign(debounced, { cancel });
}
