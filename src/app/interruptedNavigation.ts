import type { NavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { keepLinks } from '@/features/app-links';
import { followSession } from '@/shared/session';

let present: NavigationState | undefined;
let resumed: NavigationState | undefined;

export function noteNavigation(state: NavigationState | undefined): void {
  present = state;
}

// The next player must not see the screens of this one.
followSession({ onEnded: () => noteNavigation(undefined) });

/** For a page that replaces the navigation. Links that arrive meanwhile are kept and followed afterwards. */
export function useInterruptedNavigation(isInterrupted: boolean): void {
  useEffect(() => (isInterrupted ? keepLinks() : undefined), [isInterrupted]);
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
