import { serverWrapper, settle } from '@test/server';
import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { usePaymentStepper } from './usePaymentStepper';
import { useTwoStepPayment } from './useTwoStepPayment';

const PAGE = 'https://pay.example/1';

async function start(iso = 'AU') {
  const setOptions = jest.fn();
  const navigation = { setOptions };
  const { result, rerender } = renderHook(
    ({ canReachPaymentStep, bonus }: { canReachPaymentStep: boolean; bonus: string }) => {
      const form = useForm({ defaultValues: { amount: '100', city: '' } });
      const stepper = usePaymentStepper({ canReachPaymentStep });
      useTwoStepPayment({ ...form, stepper, navigation, invalidateKey: bonus });
      return { form, stepper };
    },
    {
      initialProps: { canReachPaymentStep: true, bonus: 'a' },
      wrapper: serverWrapper('federated', {
        getAppConfig: { success: true, data: { country: { iso } } },
      }),
    },
  );
  await settle();
  return { now: () => result.current, rerender, setOptions, step: () => result.current.stepper };
}

test('the kept payment page is only used for the form that it was made for', async () => {
  const { now, step, rerender } = await start();
  const open = () => act(async () => step().goToPaymentStep(PAGE));
  const back = () => act(async () => step().goToPersonalStep());
  const set = (amount: string) => act(async () => now().form.setValue('amount', amount));

  await open();
  await back();
  await set('100');
  expect(step()).toMatchObject({ currentStep: 'personal', aggregatorUrl: PAGE, hasCreatedOperation: true });
  await set('200');
  expect(step()).toMatchObject({ aggregatorUrl: null, hasCreatedOperation: true });

  // A change during the open page applies when the player comes back.
  await open();
  await set('300');
  expect(step().aggregatorUrl).toBe(PAGE);
  await back();
  expect(step().aggregatorUrl).toBeNull();

  await open();
  await back();
  await act(async () => rerender({ canReachPaymentStep: true, bonus: 'b' }));
  expect(step().aggregatorUrl).toBeNull();
});

test('an open page stays when the server’s data changes, and the back gesture is disabled', async () => {
  const { step, rerender, setOptions } = await start();
  await act(async () => step().goToPaymentStep(PAGE));
  await act(async () => rerender({ canReachPaymentStep: false, bonus: 'a' }));
  expect(step().isPaymentStep).toBe(true);
  expect(setOptions).toHaveBeenLastCalledWith({ gestureEnabled: false });
  await act(async () => step().settleOperation());
  expect(step()).toMatchObject({ isTwoStepEnabled: false, isPaymentStep: false, aggregatorUrl: null });
  expect(setOptions).toHaveBeenLastCalledWith({ gestureEnabled: true });
});

test('elsewhere a payment has one step', async () => {
  const { step } = await start('RS');
  await act(async () => step().goToPaymentStep(PAGE));
  expect(step()).toMatchObject({ isTwoStepEnabled: false, isPaymentStep: false });
});
