import { useTranslation } from '@/shared/i18n';
import type { WheelBand, WheelState } from '../model';
import { useWheel } from '../useWheel';
import { useWheelModal } from '../useWheelModal';
import { getSpinButtonModel, type SpinButtonModel } from '../wheels';
import { useResetCountdown } from './useResetCountdown';
import { WheelSpinButton } from './WheelSpinButton';

type Props = {
  wheel: WheelBand;
  state: WheelState | null;
  eligibleWheelId: string | null;
  onPress: (model: SpinButtonModel) => void;
};

/** The spin button with its countdown: the only part of the board that re-renders each second. */
export function BoardButton({ wheel, state, eligibleWheelId, onPress }: Props) {
  const { t } = useTranslation('wheel');
  const phase = useWheelModal((modal) => modal.phase);
  const refreshWheel = useWheel((store) => store.refreshWheel);
  const countdown = useResetCountdown(phase === 'idle' ? state?.resetAt : undefined, refreshWheel);
  const availableSpinsText = t('availableSpins', { count: state?.spinsRemaining ?? 0 });
  const model = getSpinButtonModel({
    wheel,
    state,
    eligibleWheelId,
    phase,
    countdown,
    availableSpinsText,
    spinText: t('spin'),
  });
  return <WheelSpinButton model={model} onPress={() => onPress(model)} />;
}
