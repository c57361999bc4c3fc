import { useEffect } from 'react';
import { getCurrentKycDuplicate, useKycDuplicate, useKycDuplicateUi } from '@/entities/kyc-duplicate';
import { useProfile, useProfilePolling } from '@/entities/profile';

/** Decides when the pop-up shows. Runs for the life of the application. */
export function useKycDuplicatePopupController() {
  useProfilePolling();
  const { isDuplicate } = useKycDuplicate();
  const { popupVisible, nextPopupEligibleAt, showPopup, dismissPopup, reset } = useKycDuplicateUi();

  useEffect(() => {
    if (!isDuplicate) return reset();
    if (popupVisible) return undefined;
    const wait = (nextPopupEligibleAt ?? 0) - Date.now();
    if (wait <= 0) return showPopup();

    let isCurrent = true;
    const timer = setTimeout(async () => {
      await useProfile.getState().loadProfileInBackground();
      if (isCurrent && getCurrentKycDuplicate().isDuplicate) showPopup();
    }, wait);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isDuplicate, popupVisible, nextPopupEligibleAt, showPopup, reset]);

  return { visible: isDuplicate && popupVisible, dismissPopup };
}
