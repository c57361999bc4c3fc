import { useState } from 'react';

/** A transfer that the player makes by hand: how much, to whom, and by which reference the casino finds it. */
export const ManualPaymentStep = { amount: 'amount', details: 'details', confirm: 'confirm' } as const;
export type ManualPaymentStep = (typeof ManualPaymentStep)[keyof typeof ManualPaymentStep];

const STEPS = Object.values(ManualPaymentStep);

export function useManualDepositStepper(start: ManualPaymentStep = ManualPaymentStep.amount) {
  const [place, setPlace] = useState(STEPS.indexOf(start));
  return {
    currentStep: STEPS[place] ?? ManualPaymentStep.amount,
    isFirstStep: place === 0,
    handleNextStep: () => setPlace((now) => Math.min(now + 1, STEPS.length - 1)),
    handlePreviousStep: () => setPlace((now) => Math.max(now - 1, 0)),
    reset: () => setPlace(0),
  };
}
