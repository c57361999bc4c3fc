import type { MainStackRoutes } from '@/navigation/routes';
import { createAppStore } from '@/shared/session';
import { RETENTION_PRESETS, type RetentionPreset, type RetentionType } from './presets';

type RetentionState = {
  /** The pop-up that shows now. */
  activePreset: RetentionPreset | undefined;
  scheduledType: RetentionType | undefined;
  shownTypes: ReadonlySet<RetentionType>;
  /** Called by the first screen of a flow: leaving the flow then shows the pop-up. */
  schedule(type: RetentionType): void;
  /** Without a type, the scheduled one. */
  show(type?: RetentionType): void;
  hide(): void;
  clearScheduled(): void;
  getScheduledWatchRoute(): MainStackRoutes | undefined;
};

export const useRetentionModal = createAppStore<RetentionState>((set, get) => {
  const isSpent = (type: RetentionType) => RETENTION_PRESETS[type].sessionOnce && get().shownTypes.has(type);
  return {
    activePreset: undefined,
    scheduledType: undefined,
    shownTypes: new Set(),
    schedule(type) {
      if (!isSpent(type)) set({ scheduledType: type });
    },
    show(type = get().scheduledType) {
      if (!type) return;
      if (isSpent(type)) set({ scheduledType: undefined });
      else
        set({
          activePreset: RETENTION_PRESETS[type],
          scheduledType: undefined,
          shownTypes: new Set([...get().shownTypes, type]),
        });
    },
    hide: () => set({ activePreset: undefined }),
    clearScheduled: () => set({ scheduledType: undefined }),
    getScheduledWatchRoute() {
      const { scheduledType } = get();
      return scheduledType && RETENTION_PRESETS[scheduledType].watchRoute;
    },
  };
});
