import { isIntentUrl } from '@/shared/lib/urls';
import type { PagePress } from './types';

/** The browser keeps the touches of a frame to itself, and tells that there was one. */
export const usePagePress = (): PagePress => ({
  touches: {},
  mayOpen: (url) => !isIntentUrl(url) && (navigator.userActivation?.isActive ?? true),
});
