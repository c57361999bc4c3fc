import { create } from 'zustand';
import { useAuth } from '@/entities/session';
import { useWheel } from './useWheel';

type WheelModalState = { isOpen: boolean; open(): void; close(): void };

export const useWheelModal = create<WheelModalState>()((set) => ({
  isOpen: false,
  open: () => set({ isOpen: true }),
  close: () => set({ isOpen: false }),
}));

// Another player has another wheel.
useAuth.subscribe(({ isAuth }, before) => {
  if (isAuth === before.isAuth) return;
  useWheelModal.getState().close();
  useWheel.getState().reset();
});
