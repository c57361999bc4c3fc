import { WheelStateStatus } from '@/shared/api/federated';
import { keepGood } from '@/shared/lib/keepGood';
import { serverNow } from '@/shared/session';
import { getSpinsAvailable, type WheelBand, type WheelCampaign, type WheelState } from './model';
import type { WheelModalPhase } from './useWheelModal';

const byPosition = (a: { position?: number | null }, b: { position?: number | null }) =>
  (a.position ?? 0) - (b.position ?? 0);

export const orderSectors = (wheel: WheelBand): WheelBand => ({
  ...wheel,
  sectors: keepGood(wheel.sectors).sort(byPosition),
});

/** The campaign's wheels; the version that the player's period is bound to replaces later ones. */
export function getVisibleWheels(campaign: WheelCampaign, state: WheelState | null): WheelBand[] {
  const wheels = keepGood(campaign.wheels);
  const locked = state?.lockedWheel;
  const isLocked = ({ id, externalId }: WheelBand) =>
    externalId ? externalId === locked?.externalId : id === locked?.id;
  const visible = locked ? wheels.map((wheel) => (isLocked(wheel) ? locked : wheel)) : wheels;
  if (locked && !wheels.some(isLocked)) visible.push(locked);
  return visible.sort(byPosition).map(orderSectors);
}

/** The wheel that the player may turn now. */
export const getEligibleWheelId = (state: WheelState | null, now = serverNow()): string | null =>
  getSpinsAvailable(state, now) > 0 ? (state?.lockedWheelId ?? null) : null;

/** If the selected wheel no longer exists, the first one is selected. */
export const getActiveWheel = (
  wheels: readonly WheelBand[],
  chosenId: string | null,
  eligibleId: string | null,
): WheelBand | undefined => wheels.find(({ id }) => id === (chosenId ?? eligibleId)) ?? wheels[0];

export type SpinButtonModel = {
  variant: 'spinning' | 'available' | 'countdown' | 'condition';
  label: string;
  hint: string | null;
  disabled: boolean;
};

type SpinButtonReading = {
  wheel: WheelBand;
  state: WheelState | null;
  eligibleWheelId: string | null;
  phase: WheelModalPhase;
  countdown: string | null;
  availableSpinsText: string;
  /** When the CMS has no text for the button. */
  spinText: string;
};

export function getSpinButtonModel(reading: SpinButtonReading): SpinButtonModel {
  const { wheel, state, eligibleWheelId, phase, countdown, availableSpinsText } = reading;
  const label = wheel.buttonTitle?.trim() || reading.spinText;
  if (phase !== 'idle') {
    const turning = wheel.buttonTitleAnimation?.trim() || label;
    return { variant: 'spinning', label: turning, hint: null, disabled: true };
  }
  if (eligibleWheelId && eligibleWheelId === wheel.id) {
    return { variant: 'available', label, hint: availableSpinsText, disabled: false };
  }
  if (state?.status === WheelStateStatus.Spent || state?.status === WheelStateStatus.Eligible) {
    return { variant: 'countdown', label: countdown ?? '00:00:00', hint: null, disabled: true };
  }
  // The player has to do something for his spin first.
  return { variant: 'condition', label, hint: wheel.conditionText || null, disabled: false };
}
