/** Calls `run` with the last arguments, once there were no calls for `waitMs`. */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, waitMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const debounced = (...args: Args) => {
    cancel();
    timer = setTimeout(run, waitMs, ...args);
  };
  return Object.assign(debounced, { cancel });
}
