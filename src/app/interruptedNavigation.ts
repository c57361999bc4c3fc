import type { NavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { keepLinksForLaunch } from '@/features/app-links';
import { followSession } from '@/shared/session';

let present: NavigationState | undefined;
let resumed: NavigationState | undefined;

export function noteNavigation(state: NavigationState | undefined): void {
  present = state;
}

const forget = () => noteNavigation(undefined);

// The next player must not see the screens of this one.
followSession({ onEnded: forget });

/** For a page that replaces the navigation. Links that arrive meanwhile are kept and followed afterwards. */
export function useInterruptedNavigation(isInterrupted: boolean): void {
  // A kept link replaces the screens that were open before.
  useEffect(() => (isInterrupted ? keepLinksForLaunch(forget) : undefined), [isInterrupted]);
}

/** Call it when that page closes: the next navigation starts with the screens that were open. */
export function resumeNavigation(): void {
  resumed = present;
}

/** Returns the screens to start with, once. */
export function takeResumedNavigation(): NavigationState | undefined {
  const state = resumed;
  resumed = undefined;
  return state;
}
