import { useState } from 'react';
import { isIntentUrl } from '@/shared/lib/urls';
import type { PagePress } from './types';

const PRESS_LASTS_MS = 2_000;

/** A web view does not tell whether the player or a script follows a link, so his touches are observed. */
export function usePagePress(): PagePress {
  const [press] = useState(() => {
    let touchedAt = 0;
    const note = () => {
      touchedAt = Date.now();
    };
    return {
      touches: { onTouchStart: note, onTouchEnd: note },
      mayOpen: (url: string) => !isIntentUrl(url) && Date.now() - touchedAt < PRESS_LASTS_MS,
    };
  });
  return press;
}
