import { create } from 'zustand';
import { MainStackRoutes } from '@/navigation/routes';

export const RetentionType = { Registration: 'registration', Deposit: 'deposit' } as const;
export type RetentionType = (typeof RetentionType)[keyof typeof RetentionType];

type Preset = {
  /** Leaving this route without having finished brings the pop-up. */
  watchRoute: MainStackRoutes;
  /** At most once in a run of the application. */
  sessionOnce: boolean;
};

export const RETENTION_PRESETS: Record<RetentionType, Preset> = {
  [RetentionType.Registration]: { watchRoute: MainStackRoutes.Auth, sessionOnce: false },
  [RetentionType.Deposit]: { watchRoute: MainStackRoutes.Deposit, sessionOnce: true },
};

type RetentionState = {
  /** The pop-up that shows now. */
  activeType: RetentionType | undefined;
  scheduledType: RetentionType | undefined;
  shownTypes: ReadonlySet<RetentionType>;
  /** Called by the first screen of a flow: whoever walks out of it is asked back. */
  schedule(type: RetentionType): void;
  /** Without a type, the scheduled one. */
  show(type?: RetentionType): void;
  hide(): void;
  clearScheduled(): void;
  getScheduledWatchRoute(): MainStackRoutes | undefined;
};

export const useRetentionModal = create<RetentionState>()((set, get) => {
  const isSpent = (type: RetentionType) => RETENTION_PRESETS[type].sessionOnce && get().shownTypes.has(type);
  return {
    activeType: undefined,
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
          activeType: type,
          scheduledType: undefined,
          shownTypes: new Set([...get().shownTypes, type]),
        });
    },
    hide: () => set({ activeType: undefined }),
    clearScheduled: () => set({ scheduledType: undefined }),
    getScheduledWatchRoute() {
      const { scheduledType } = get();
      return scheduledType && RETENTION_PRESETS[scheduledType].watchRoute;
    },
  };
});
