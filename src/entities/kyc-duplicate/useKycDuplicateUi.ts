import { createPlayerStore } from '@/shared/session';

const PAUSE_MS = 60_000;

type KycDuplicateUi = {
  popupVisible: boolean;
  /** The player has closed the pop-up: it must not show before this time. */
  nextPopupEligibleAt: number | null;
  showPopup(): void;
  dismissPopup(): void;
  reset(): void;
};

export const useKycDuplicateUi = createPlayerStore<KycDuplicateUi>((set) => ({
  popupVisible: false,
  nextPopupEligibleAt: null,
  showPopup: () => set({ popupVisible: true }),
  dismissPopup: () => set({ popupVisible: false, nextPopupEligibleAt: Date.now() + PAUSE_MS }),
  reset: () => set({ popupVisible: false, nextPopupEligibleAt: null }),
}));
