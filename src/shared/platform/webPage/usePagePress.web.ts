import { isIntentUrl } from '@/shared/lib/urls';
import type { PagePress } from './types';

/** A frame's touches stay in the frame; the browser only reports that there was one. */
export const usePagePress = (): PagePress => ({
  touches: {},
  mayOpen: (url) => !isIntentUrl(url) && (navigator.userActivation?.isActive ?? true),
});
