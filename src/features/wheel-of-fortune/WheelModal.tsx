import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { DepositStackRoutes, MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { followLink } from '@/shared/ui';
import { isWin, type SpinResult } from './model';
import { resolveResultLink } from './resultLink';
import { Held } from './sheet/Held';
import { WheelHeader } from './sheet/WheelHeader';
import { WheelModalContent } from './sheet/WheelModalContent';
import { WheelResult } from './sheet/WheelResult';
import { WheelSheet } from './sheet/WheelSheet';
import { useGrantFailures } from './useGrantFailures';
import { useWheel } from './useWheel';
import { useWheelModal } from './useWheelModal';
import { useWheelSelection } from './useWheelSelection';

/** The sheet with the wheel. Keep it mounted: it also reports prizes that could not be credited. */
export function WheelModal() {
  const { t } = useTranslation('wheel');
  const { isOpen, screen, phase, resultSpin, setScreen } = useWheelModal();
  const { campaign, state, loading, loaded, loadError, loadWheel } = useWheel();
  const selection = useWheelSelection(campaign, state);
  useGrantFailures();
  useFreshWheel(isOpen);
  useUnseenResult(isOpen);
  useCloseWithScreen();

  const isBusy = phase !== 'idle';
  const title = screen === 'wheel' ? campaign?.name || t('title') : t(screen);
  return (
    <WheelSheet isVisible={isOpen} label={title} onClose={close} expanded={!resultSpin && screen !== 'wheel'}>
      {resultSpin ? (
        <WheelResult key={resultSpin.spinId} spin={resultSpin} onAction={followResult} onClose={close} />
      ) : (
        <>
          <WheelHeader
            title={title}
            onClose={close}
            onBack={screen === 'wheel' ? undefined : () => setScreen('wheel')}
            closeHidden={isBusy}
          />
          {/* The answer changes the player's state: rendering that would reveal the result before the disc stops. */}
          <Held isHeld={isBusy}>
            <WheelModalContent
              {...selection}
              screen={screen}
              state={state}
              loading={loading || !loaded}
              failed={!!loadError}
              onRetry={loadWheel}
              onOpenDeposit={openDeposit}
            />
          </Held>
        </>
      )}
    </WheelSheet>
  );
}

/** A turning wheel can't be closed. */
function close(): void {
  if (useWheelModal.getState().phase !== 'idle') return;
  useWheelModal.getState().close();
  void useWheel.getState().refreshWheel();
}

function openDeposit(): void {
  close();
  rootNavigationRef.navigate(MainStackRoutes.Deposit, { screen: DepositStackRoutes.Deposit });
}

const linkOf = ({ wheel, ...spin }: SpinResult) =>
  isWin(spin)
    ? resolveResultLink(wheel?.buttonMobileAppLinkWin, wheel?.buttonWebLinkWin)
    : resolveResultLink(wheel?.buttonMobileAppLinkNoPrize, wheel?.buttonWebLinkNoPrize);

function followResult(): void {
  const { resultSpin, dismissResult } = useWheelModal.getState();
  if (!resultSpin) return;
  const link = linkOf(resultSpin);
  dismissResult();
  close();
  if (link?.kind === 'web') rootNavigationRef.navigate(MainStackRoutes.WebPage, { url: link.url });
  if (link?.kind === 'app') followLink(link.href);
}

/** The sheet doesn't open again when the player comes back from the screen of a link. */
function useCloseWithScreen(): void {
  useFocusEffect(
    useCallback(
      () => () => {
        if (useWheelModal.getState().isOpen) close();
      },
      [],
    ),
  );
}

function useFreshWheel(isOpen: boolean): void {
  useEffect(() => {
    if (isOpen) void useWheel.getState().refreshWheel();
  }, [isOpen]);
}

/**
 * During a spin, or while another result is shown, an unseen result waits: otherwise it would count as seen without
 * being shown.
 */
function useUnseenResult(isOpen: boolean): void {
  const pendingResult = useWheel((wheel) => wheel.pendingResult);
  const isFree = useWheelModal(({ phase, resultSpin }) => phase === 'idle' && !resultSpin);
  useEffect(() => {
    if (isOpen && isFree && pendingResult) useWheelModal.getState().restoreResult(pendingResult);
  }, [isOpen, isFree, pendingResult]);
}
