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

// Nobody comes back to the screens of the player before him.
followSession({ onEnded: forget });

/** For a page that takes the application's place: links that arrive meanwhile are followed when it goes. */
export function useInterruptedNavigation(isInterrupted: boolean): void {
  // The link decides what the player sees next, and not the screens that he had before.
  useEffect(() => (isInterrupted ? keepLinksForLaunch(forget) : undefined), [isInterrupted]);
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
