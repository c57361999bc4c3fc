import type { NavigationState } from '@react-navigation/native';

let present: NavigationState | undefined;
let resumed: NavigationState | undefined;

export function noteNavigation(state: NavigationState | undefined): void {
  present = state;
}

/** The page that took the application's place goes away: the screens that the launch link opened are there again. */
export function resumeNavigation(): void {
  resumed = present;
}

/** For the navigation that is about to mount; once. */
export function takeResumedNavigation(): NavigationState | undefined {
  const state = resumed;
  resumed = undefined;
  return state;
}
