import type { PagePress } from './types';

/** The browser keeps the touches of a frame to itself, and tells that there was one. */
export const usePagePress = (): PagePress => ({
  touches: {},
  wasPressed: () => navigator.userActivation?.isActive ?? true,
});
