import { createContext, useContext, useSyncExternalStore } from 'react';
import type { ViewToken } from 'react-native';
import type { CmsSection } from '@/entities/cms';

/** Which sections of a list are visible. Only components that ask for it re-render while scrolling. */
export function createSectionsInView() {
  const hidden = new Set<string>();
  const listeners = new Set<() => void>();
  return {
    report({ changed }: { changed: ViewToken<CmsSection>[] }) {
      for (const { item, isViewable } of changed) {
        if (isViewable) hidden.delete(item.id);
        else hidden.add(item.id);
      }
      for (const listener of listeners) listener();
    },
    has: (id: string) => !hidden.has(id),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const SectionsInViewContext = createContext(createSectionsInView());

/** True from a section's first render until it is scrolled out of view. */
export function useIsSectionInView(id: string): boolean {
  const inView = useContext(SectionsInViewContext);
  return useSyncExternalStore(inView.subscribe, () => inView.has(id));
}
