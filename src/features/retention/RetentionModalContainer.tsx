import { useEffect, useState } from 'react';
import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { usePopUpConfiguration } from '@/entities/popups';
import { RetentionModal } from './RetentionModal';
import { getRetentionContent } from './retentionContent';
import { useLeavingWatch } from './useLeavingWatch';
import { useRetentionModal } from './useRetentionModal';

/** Shown after the screen that was left has closed. */
const DRAW_DELAY_MS = 100;

/** Shows the pop-up to players who leave the registration or the deposit. Mounted once, beside the screens. */
export function RetentionModalContainer() {
  useLeavingWatch();
  const { activePreset, scheduledType, hide, clearScheduled } = useRetentionModal();
  const { popUpConfiguration } = usePopUpConfiguration();

  // The notice about the player's other account is more important.
  const { isDuplicate } = useKycDuplicate();
  useEffect(() => {
    if (isDuplicate && scheduledType) clearScheduled();
    if (isDuplicate && activePreset) hide();
  }, [isDuplicate, scheduledType, activePreset, clearScheduled, hide]);

  const [isReady, setIsReady] = useState(false);
  const isActive = activePreset !== undefined;
  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setTimeout(() => setIsReady(true), DRAW_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsReady(false);
    };
  }, [isActive]);

  const content =
    activePreset && getRetentionContent(activePreset, popUpConfiguration?.[`${activePreset.type}PopUp`]);
  // If the server has switched it off, the pop-up is dropped. It does not wait for another configuration.
  const isSuppressed = isActive && !content;
  useEffect(() => {
    if (isSuppressed) hide();
  }, [isSuppressed, hide]);

  if (!content || !isReady || isDuplicate) return null;
  return (
    <RetentionModal
      {...content}
      isVisible
      onClose={hide}
      onContinue={() => {
        hide();
        activePreset.onContinue();
      }}
    />
  );
}
