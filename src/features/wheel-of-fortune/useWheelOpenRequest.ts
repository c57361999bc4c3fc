import { createPlayerStore } from '@/shared/session';

type WheelOpenRequest = {
  requested: boolean;
  request(): void;
  /** Whether the wheel was asked for; the answer takes the request up. */
  consume(): boolean;
};

/** Somebody wants the wheel to open as soon as it is ready. */
export const useWheelOpenRequest = createPlayerStore<WheelOpenRequest>((set, get) => ({
  requested: false,
  request: () => set({ requested: true }),
  consume() {
    const { requested } = get();
    if (requested) set({ requested: false });
    return requested;
  },
}));
