import type { Transfer } from './transferMachine';
import { dispatchDeposit, useDeposits } from './useDeposits';

/** A transfer that the player makes by hand: how much, to whom, and by which reference the casino finds it. */
export const ManualPaymentStep = { amount: 'amount', details: 'details', confirm: 'confirm' } as const;
export type ManualPaymentStep = (typeof ManualPaymentStep)[keyof typeof ManualPaymentStep];

function getStep(place: Transfer['place'] | undefined): ManualPaymentStep {
  if (!place || place === 'asking') return ManualPaymentStep.amount;
  return place === 'details' ? ManualPaymentStep.details : ManualPaymentStep.confirm;
}

const drop = () => dispatchDeposit({ type: 'transferDropped' });

/** The step of the player's transfer by this method. The first one ends when the casino allows a transfer. */
export function useManualDepositStepper(methodId: string | undefined) {
  const place = useDeposits(({ transfer }) =>
    transfer?.methodId === methodId ? transfer?.place : undefined,
  );
  const currentStep = getStep(place);
  return {
    currentStep,
    isFirstStep: currentStep === ManualPaymentStep.amount,
    handleNextStep: () => dispatchDeposit({ type: 'transferMoved', place: 'confirm' }),
    handlePreviousStep() {
      if (currentStep === ManualPaymentStep.confirm)
        dispatchDeposit({ type: 'transferMoved', place: 'details' });
      else drop();
    },
    reset: drop,
  };
}
