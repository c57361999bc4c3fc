import { createPlayerStore } from '@/shared/session';

type WheelOpenRequest = {
  requested: boolean;
  request(): void;
  /** Returns whether the wheel was requested, and clears the request. */
  consume(): boolean;
};

/** A request to open the wheel as soon as it has loaded. */
export const useWheelOpenRequest = createPlayerStore<WheelOpenRequest>((set, get) => ({
  requested: false,
  request: () => set({ requested: true }),
  consume() {
    const { requested } = get();
    if (requested) set({ requested: false });
    return requested;
  },
}));
