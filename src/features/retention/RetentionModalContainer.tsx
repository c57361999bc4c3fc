import { useEffect, useState } from 'react';
import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { usePopUpConfiguration } from '@/entities/popups';
import { RetentionModal } from './RetentionModal';
import { getRetentionContent } from './retentionContent';
import { useLeavingWatch } from './useLeavingWatch';
import { useRetentionModal } from './useRetentionModal';

/** The screen that was left goes first. */
const DRAW_DELAY_MS = 100;

/** Asks players back who walk out of the registration or the deposit. Stands once, beside the screens. */
export function RetentionModalContainer() {
  useLeavingWatch();
  const { activePreset, scheduledType, hide, clearScheduled } = useRetentionModal();
  const { popUpConfiguration } = usePopUpConfiguration();

  // The player's other account matters more.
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
  // One that the server has switched off is over: it does not wait for the next configuration.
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
