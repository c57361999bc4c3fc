import type { WheelCampaign, WheelState } from './model';
import { useWheelModal } from './useWheelModal';
import { getActiveWheel, getEligibleWheelId, getVisibleWheels } from './wheels';

/** The visible wheels, the one that can be turned now, and the selected one. */
export function useWheelSelection(campaign: WheelCampaign | null, state: WheelState | null) {
  const chosenId = useWheelModal(({ activeWheelId }) => activeWheelId);
  const wheels = campaign ? getVisibleWheels(campaign, state) : [];
  const eligibleWheelId = getEligibleWheelId(state);
  return { wheels, eligibleWheelId, activeWheel: getActiveWheel(wheels, chosenId, eligibleWheelId) };
}
