import { useState } from 'react';
import { type ActiveUserBonus, CUSTOM_ELIGIBILITY, isBonusEligibleForMethod } from '@/entities/bonus';
import { collapseBonusInstances } from './depositBonus';

type Method = { readonly backofficeId?: string | null };

type Props<SomeMethod extends Method> = {
  pendingBonuses: readonly ActiveUserBonus[];
  bonusesLoading: boolean;
  depositPaymentMethods: readonly SomeMethod[];
  depositPaymentMethodsLoading: boolean;
  selectedPaymentMethod: SomeMethod | undefined;
  /** What the player has chosen before he left and came back. */
  earlierChoice?: { readonly campaignId?: string };
  /** The bonus for which the player was sent here. */
  initialCampaignId: string | undefined;
  /** Selects a method that suits that bonus. Leave it out when the player has chosen a method himself. */
  onSelectMethod: ((method: SomeMethod) => void) | undefined;
};

/** `isProposed`: preselected, not chosen by the player. It is dropped for good when the method does not suit it. */
type Choice = { readonly campaignId: string | undefined; readonly isProposed: boolean };

/** The bonus that the deposit will bring: the player's choice, the one of a link, else the first that is offered. */
export function useDepositBonusSelection<SomeMethod extends Method>({
  pendingBonuses,
  bonusesLoading,
  depositPaymentMethods,
  depositPaymentMethodsLoading,
  selectedPaymentMethod,
  earlierChoice,
  initialCampaignId,
  onSelectMethod,
}: Props<SomeMethod>) {
  const [choice, setChoice] = useState<Choice | undefined>(
    earlierChoice && { campaignId: earlierChoice.campaignId, isProposed: false },
  );
  const bonuses = collapseBonusInstances(pendingBonuses);
  const eligibleBonuses = bonuses.filter((bonus) => isBonusEligibleForMethod(bonus, selectedPaymentMethod));
  const isEligible = !!choice && eligibleBonuses.some(({ campaignId }) => campaignId === choice.campaignId);

  const chooseFirst = () => {
    const linked = initialCampaignId
      ? bonuses.find(({ campaignId }) => campaignId === initialCampaignId)
      : undefined;
    const isMissing = bonuses.length === 0 || (!!initialCampaignId && !linked);
    if (bonusesLoading && isMissing) return;
    if (linked) {
      const isPicky = linked.paymentMethodEligibility === CUSTOM_ELIGIBILITY;
      if (isPicky && depositPaymentMethodsLoading) return;
      setChoice({ campaignId: initialCampaignId, isProposed: false });
      const suitable = depositPaymentMethods.find((method) => isBonusEligibleForMethod(linked, method));
      if (isPicky && suitable) onSelectMethod?.(suitable);
    } else if (!depositPaymentMethodsLoading && eligibleBonuses[0]) {
      setChoice({ campaignId: eligibleBonuses[0].campaignId ?? undefined, isProposed: true });
    }
  };

  if (!choice && selectedPaymentMethod) chooseFirst();
  if (choice?.isProposed && choice.campaignId && !isEligible)
    setChoice({ campaignId: undefined, isProposed: true });

  return {
    eligibleBonuses,
    selectedCampaignId: isEligible ? choice.campaignId : undefined,
    /** Without a campaign the player wants no bonus. */
    selectBonus: (campaignId?: string) => setChoice({ campaignId, isProposed: false }),
    showSelector: eligibleBonuses.length > 0,
  };
}
