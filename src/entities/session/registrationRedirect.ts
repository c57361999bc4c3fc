let pending: ReturnType<typeof setTimeout> | undefined;

/** Runs the callback after the delay, unless the session ends first. One redirect at a time: a newer one replaces it. */
export function scheduleRegistrationRedirect(callback: () => void, delayMs: number): void {
  cancelRegistrationRedirect();
  pending = setTimeout(() => {
    pending = undefined;
    callback();
  }, delayMs);
}

export function cancelRegistrationRedirect(): void {
  clearTimeout(pending);
  pending = undefined;
}
