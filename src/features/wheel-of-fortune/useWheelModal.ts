import { create } from 'zustand';

type WheelModalState = { isOpen: boolean; open(): void; close(): void };

export const useWheelModal = create<WheelModalState>()((set) => ({
  isOpen: false,
  open: () => set({ isOpen: true }),
  close: () => set({ isOpen: false }),
}));
