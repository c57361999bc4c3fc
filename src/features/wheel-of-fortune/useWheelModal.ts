import { createPlayerStore } from '@/shared/session';

type WheelModalState = { isOpen: boolean; open(): void; close(): void };

export const useWheelModal = createPlayerStore<WheelModalState>((set) => ({
  isOpen: false,
  open: () => set({ isOpen: true }),
  close: () => set({ isOpen: false }),
}));
