import { useCallback, useState } from 'react';
import { isAustraliaCountry, useAppConfig } from '@/entities/app-config';

export type PaymentStep = 'personal' | 'payment';

type State = {
  readonly step: PaymentStep;
  /** The payment page of the operation created last: the player can return to it without creating another one. */
  readonly aggregatorUrl: string | null;
  /** The payment step has been entered since the start. */
  readonly hasCreatedOperation: boolean;
  /** The payment page has been shown as the second step. */
  readonly isPageOpen: boolean;
};

const START: State = {
  step: 'personal',
  aggregatorUrl: null,
  hasCreatedOperation: false,
  isPageOpen: false,
};

type Props = {
  /** Whether the chosen method goes on with a payment page. */
  canReachPaymentStep: boolean;
};

/** In Australia a payment's form and its payment page are two steps of one screen. */
export function usePaymentStepper({ canReachPaymentStep }: Props) {
  const { config } = useAppConfig();
  const [state, setState] = useState(START);
  const isOffered = canReachPaymentStep && isAustraliaCountry(config?.country?.iso);

  // An open page stays until the player leaves it or the payment ends: a reloaded list of methods or configuration
  // must not close it.
  if (isOffered && state.step === 'payment' && !state.isPageOpen) setState({ ...state, isPageOpen: true });
  const isPaymentStep = state.step === 'payment' && state.isPageOpen;

  return {
    isTwoStepEnabled: isOffered || isPaymentStep,
    currentStep: state.step,
    isPaymentStep,
    aggregatorUrl: state.aggregatorUrl,
    hasCreatedOperation: state.hasCreatedOperation,
    goToPaymentStep: useCallback(
      (url: string) =>
        setState({ step: 'payment', aggregatorUrl: url, hasCreatedOperation: true, isPageOpen: false }),
      [],
    ),
    goToPersonalStep: useCallback(() => setState((now) => ({ ...now, step: 'personal' })), []),
    /** Forgets the kept page; an open one stays. */
    clearAggregatorUrl: useCallback(
      () =>
        setState((now) =>
          now.step === 'personal' && now.aggregatorUrl ? { ...now, aggregatorUrl: null } : now,
        ),
      [],
    ),
    /** The payment of the open page has ended. */
    settleOperation: useCallback(
      () => setState((now) => ({ ...now, step: 'personal', aggregatorUrl: null })),
      [],
    ),
    reset: useCallback(() => setState(START), []),
  };
}

export type PaymentStepper = ReturnType<typeof usePaymentStepper>;
