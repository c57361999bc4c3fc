import { useEffect } from 'react';
import { SpinGrantStatus } from '@/shared/api/federated';
import { t } from '@/shared/i18n';
import { showToastError } from '@/shared/ui';
import { useWheel } from './useWheel';
import { useWheelModal } from './useWheelModal';

/** Tells the player about prizes that could not be credited: on their result while it is shown, else in a toast. */
export function useGrantFailures(): void {
  const hasFailures = useWheel(({ grantFailures }) => grantFailures.length > 0);
  const isIdle = useWheelModal(({ phase }) => phase === 'idle');
  useEffect(() => {
    if (!hasFailures || !isIdle) return;
    for (const spinId of useWheel.getState().takeGrantFailures()) {
      const { resultSpin } = useWheelModal.getState();
      if (resultSpin?.spinId === spinId) {
        useWheelModal.setState({ resultSpin: { ...resultSpin, grantStatus: SpinGrantStatus.Failed } });
      } else {
        showToastError(t('wheel:grantFailed'));
      }
    }
  }, [hasFailures, isIdle]);
}
