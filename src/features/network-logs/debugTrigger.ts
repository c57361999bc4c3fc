const TAPS = 5;
const WINDOW_MS = 5_000;

let logoTaps = 0;
let menuTaps = 0;
let windowEnd: ReturnType<typeof setTimeout> | undefined;

function reset() {
  clearTimeout(windowEnd);
  windowEnd = undefined;
  logoTaps = 0;
  menuTaps = 0;
}

/**
 * The network log has no visible entry: five taps on the header's logo and then five on the menu tab open it, all
 * within five seconds of the first. Returns whether this tap did; the caller then skips the tap's normal action.
 */
export function handleNetworkLogsDebugTap(source: 'logo' | 'menu', openNetworkLogs?: () => void): boolean {
  const isArmed = logoTaps === TAPS;
  if (source === 'logo') {
    if (isArmed) reset();
    windowEnd ??= setTimeout(reset, WINDOW_MS);
    logoTaps += 1;
    return false;
  }
  if (!isArmed) {
    reset();
    return false;
  }
  menuTaps += 1;
  if (menuTaps < TAPS) return false;
  reset();
  openNetworkLogs?.();
  return true;
}
