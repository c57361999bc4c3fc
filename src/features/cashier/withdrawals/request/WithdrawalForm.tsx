import type { NavigationProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { PaymentConfig } from '@/entities/payment-methods';
import type { Profile } from '@/entities/profile';
import {
  MissedTermsField,
  PaymentGuideContent,
  PaymentStepHeader,
  PaymentSubmitButton,
  usePaymentGuide,
  usePaymentStepper,
  useTermsAgreement,
  useTwoStepPayment,
} from '@/features/payment-form';
import { type MenuStackParamList, MenuStackRoutes, ProfileStackRoutes, useGoBack } from '@/navigation/routes';
import { sendFirebaseWithdrawErrorEvent, sendFirebaseWithdrawMethodClickEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Loaded, Screen, useSystemBack } from '@/shared/ui';
import { useWithdrawalFee } from '../fee/useWithdrawalFee';
import { isWithdrawalFeeBlocking } from '../fee/withdrawalFee';
import { WithdrawalPaymentStep } from '../gate/WithdrawalPaymentStep';
import { useProfileNavigation } from '../useProfileNavigation';
import { UnsureNotice } from './UnsureNotice';
import { useWithdrawalForm } from './useWithdrawalForm';
import type { WithdrawalMethod } from './useWithdrawalPaymentMethods';
import { useWithdrawalSubmit } from './useWithdrawalSubmit';
import { WithdrawalBankAccountPicker } from './WithdrawalBankAccountPicker';
import { WithdrawalFields } from './WithdrawalFields';
import { WithdrawalSkeleton } from './WithdrawalSkeleton';

type Props = {
  methods: readonly WithdrawalMethod[];
  method: WithdrawalMethod;
  onSelectMethod: (method: { id: string }) => void;
  profile: Profile;
  config: PaymentConfig;
  /** While this is true, a reload must not unmount the form. */
  onHold: (isHeld: boolean) => void;
};

/** The method, its form, what it costs, and the button that asks for the money. */
export function WithdrawalForm({ methods, method, onSelectMethod, profile, config, onHold }: Props) {
  const { t } = useTranslation(['withdrawalRequestScreen', 'paymentGuide']);
  const navigation = useProfileNavigation();
  const leave = useGoBack();
  const withdrawal = useWithdrawalForm({ method, profile, config });
  const { form, accounts } = withdrawal;
  const [isPickerOpen, setPickerOpen] = useState(false);

  const terms = useTermsAgreement(config.termsAndConditions);
  const guide = usePaymentGuide(method.paymentGuideId);
  const stepper = usePaymentStepper({ canReachPaymentStep: true });
  useTwoStepPayment({ stepper, watch: form.watch, getValues: form.getValues, navigation });

  const amount = Number(useWatch({ control: form.control, name: 'amount' })) || 0;
  const bankAccount = useWatch({ control: form.control, name: 'bankAccount' });
  const fee = useWithdrawalFee({ enabled: true });
  const { feeInfo } = fee;
  const isFeeBlocking = !!feeInfo && isWithdrawalFeeBlocking(feeInfo, amount);
  const { press, isRunning } = useWithdrawalSubmit({ withdrawal, stepper, fee });

  const isStepOpen = stepper.isPaymentStep && !!stepper.aggregatorUrl;
  const mustStay = isRunning || isStepOpen;
  useEffect(() => {
    onHold(mustStay);
    return () => onHold(false);
  }, [mustStay, onHold]);

  const { errors } = useFormState({ control: form.control });
  const messages = Object.values(errors)
    .flatMap((error) => (typeof error?.message === 'string' && error.message ? [error.message] : []))
    .join(', ');
  useEffect(() => {
    if (messages) sendFirebaseWithdrawErrorEvent(messages);
  }, [messages]);

  const goBack = () => {
    if (isPickerOpen) setPickerOpen(false);
    else if (guide.isOpen) guide.close();
    else if (isStepOpen) stepper.goToPersonalStep();
    else leave();
  };
  useSystemBack(isPickerOpen || guide.isOpen || isStepOpen, goBack);

  const openMethods = () => {
    if (methods.length < 2 || isRunning) return;
    navigation.getParent<NavigationProp<MenuStackParamList>>()?.navigate(MenuStackRoutes.PaymentMethods, {
      selectedMethod: method,
      paymentMethods: [...methods],
      isDeposit: false,
      onPress: (chosen) => {
        onSelectMethod(chosen);
        sendFirebaseWithdrawMethodClickEvent(chosen.title ?? '');
        stepper.reset();
      },
    });
  };

  const openAccounts = () => {
    setPickerOpen(true);
    accounts.reload();
  };

  const addBankAccount = () => {
    setPickerOpen(false);
    form.savePaymentFormDraftData();
    navigation.navigate(ProfileStackRoutes.AddBankAccount, {
      hasExistingAccounts: accounts.bankAccounts.length > 0,
      returnTo: 'withdrawal',
    });
  };

  const submit = () => {
    Keyboard.dismiss();
    if (!terms.isTermsBlocking) return press();
    terms.remindOfTerms();
    // Also scrolls to the first field that is missing.
    void form.handleSubmit(() => {})();
  };

  const header = (title: string) => ({ title, goBack, testID: 'withdrawal.header' });
  if (isPickerOpen) {
    return (
      <Screen header={header(t('form.bankAccount'))} step="accounts" contentStyle={styles.picker}>
        <WithdrawalBankAccountPicker
          bankAccounts={accounts.bankAccounts}
          selectedBankAccountId={bankAccount}
          canAddBankAccount={accounts.canAdd}
          onSelect={(id) => {
            form.setValue('bankAccount', id, { shouldValidate: true, shouldDirty: true });
            setPickerOpen(false);
          }}
          onAddBankAccount={addBankAccount}
        />
      </Screen>
    );
  }
  if (guide.isOpen) {
    return (
      <Screen header={header(t('paymentGuide:withdrawalSteps'))} step="guide" scrolls={false}>
        <PaymentGuideContent {...guide} />
      </Screen>
    );
  }
  if (isStepOpen && stepper.aggregatorUrl) {
    return (
      <Screen header={header(t('headerTitle'))} step="payment" scrolls={false}>
        <PaymentStepHeader step="payment" paymentType="withdrawal" containerStyle={styles.steps} />
        <WithdrawalPaymentStep url={stepper.aggregatorUrl} />
      </Screen>
    );
  }

  const isDisabled = isRunning || isFeeBlocking;
  return (
    <Screen
      header={header(t('headerTitle'))}
      contentStyle={styles.content}
      fade={COLORS.PaymentForm.WithdrawalGradient}
      testID="withdrawal.form"
      footer={
        accounts.load.data && (
          <View
            accessibilityValue={{ text: isDisabled ? 'disabled' : 'enabled' }}
            style={styles.footer}
            testID="withdrawal.submit.container"
          >
            <MissedTermsField agreement={terms} testID="withdrawal.termsAgreement" />
            <PaymentSubmitButton
              title={t('submit')}
              onPress={submit}
              disabled={isDisabled}
              loading={isRunning}
              testID="withdrawal.submit"
            />
          </View>
        )
      }
    >
      <Loaded load={accounts.load} placeholder={<WithdrawalSkeleton />} testID="withdrawal.accounts">
        {() => (
          <>
            <UnsureNotice />
            {stepper.isTwoStepEnabled && <PaymentStepHeader step="personal" paymentType="withdrawal" />}
            <WithdrawalFields
              withdrawal={withdrawal}
              methods={methods}
              profile={profile}
              amount={amount}
              fee={fee}
              guide={guide}
              terms={terms}
              isBusy={isRunning}
              onOpenMethods={openMethods}
              onOpenAccounts={openAccounts}
              onAddBankAccount={addBankAccount}
            />
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  footer: { gap: 12 },
  picker: { gap: 8 },
  steps: { paddingHorizontal: 16, paddingBottom: 16 },
});
