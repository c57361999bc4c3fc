import { useEffect, useRef } from 'react';
import type { FieldValues, UseFormGetValues, UseFormWatch } from 'react-hook-form';
import type { PaymentStepper } from './usePaymentStepper';

type Props<Form extends FieldValues> = {
  stepper: PaymentStepper;
  watch: UseFormWatch<Form>;
  getValues: UseFormGetValues<Form>;
  /** The navigator whose back gesture would close the payment. */
  navigation: { setOptions(options: { gestureEnabled: boolean }): void };
  /** Anything else that the payment page depends on, such as the bonus. */
  invalidateKey?: unknown;
};

/**
 * Connects the stepper with the form: the kept payment page is dropped when the form changes. While the page is open,
 * the back gesture is disabled.
 */
export function useTwoStepPayment<Form extends FieldValues>({
  stepper: { isTwoStepEnabled, isPaymentStep, clearAggregatorUrl },
  watch,
  getValues,
  navigation,
  invalidateKey,
}: Props<Form>): void {
  const madeFor = useRef<readonly unknown[]>([]);

  useEffect(() => {
    if (!isTwoStepEnabled || isPaymentStep) return;
    const check = () => {
      const now = [invalidateKey, ...filledValues(getValues())];
      const isSame =
        now.length === madeFor.current.length && now.every((part, index) => part === madeFor.current[index]);
      if (isSame) return;
      madeFor.current = now;
      clearAggregatorUrl();
    };
    // A profile or a list may have changed the form while the page was open.
    check();
    const subscription = watch(check);
    return () => subscription.unsubscribe();
  }, [isTwoStepEnabled, isPaymentStep, clearAggregatorUrl, watch, getValues, invalidateKey]);

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isPaymentStep });
  }, [navigation, isPaymentStep]);
}

/** Names and values in a fixed order; a new field that is empty changes nothing. */
const filledValues = (values: object): unknown[] =>
  Object.entries(values)
    .filter(([, value]) => value !== undefined && value !== null && value !== '')
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .flat();
