import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useFormState } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { PaymentConfig } from '@/entities/payment-methods';
import {
  MissedTermsField,
  PaymentGuideContent,
  type PaymentMethod,
  PaymentStepHeader,
  PaymentSubmitButton,
  usePaymentGuide,
  useTermsAgreement,
} from '@/features/payment-form';
import { type DepositStackParamList, DepositStackRoutes, useGoBack } from '@/navigation/routes';
import { sendFirebaseDepositErrorEvent, sendFirebaseDepositMethodClickEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Screen, useSystemBack } from '@/shared/ui';
import { dispatchDeposit, ManualPaymentStep, useDepositLoading } from '../deposits';
import { DepositFields } from './DepositFields';
import { DepositPaymentStep } from './DepositPaymentStep';
import { DepositProblem } from './DepositProblem';
import { useDepositForm } from './useDepositForm';
import { useManualDeposit } from './useManualDeposit';
import { useOnlineDeposit } from './useOnlineDeposit';
import { useBackGestureLock } from './useStay';

type Props = { methods: PaymentMethod[]; config: PaymentConfig };

/** The method, its form and the button that pays. */
export function DepositForm(offered: Props) {
  const { t } = useTranslation(['depositScreen', 'paymentGuide']);
  const navigation = useNavigation<NavigationProp<DepositStackParamList>>();
  const leave = useGoBack();
  const deposit = useDepositForm(offered);
  const { methods, method, form } = deposit;
  const manual = useManualDeposit(deposit);
  const online = useOnlineDeposit(deposit);
  const { stepper } = online;
  const progress = useDepositLoading();
  const terms = useTermsAgreement(deposit.terms);
  const guide = usePaymentGuide(method?.paymentGuideId);

  const isManual = method?.subType === 'manual';
  const step = isManual ? manual.currentStep : undefined;
  const isBusy = manual.isRunning || progress.isLoading;
  useBackGestureLock();

  const { getValues, trigger } = form;
  const isStepOpen = stepper.isPaymentStep;
  useFocusEffect(
    useCallback(() => {
      // Validates a phone number again that was changed elsewhere, once its field has registered its rules.
      const judging = setTimeout(() => getValues('phone') && trigger('phone'), 0);
      return () => clearTimeout(judging);
    }, [getValues, trigger]),
  );

  const amountError = useFormState({ control: form.control, name: 'amount' }).errors.amount?.message;
  useEffect(() => {
    if (amountError) sendFirebaseDepositErrorEvent(amountError);
  }, [amountError]);

  const isInside = guide.isOpen || isStepOpen || (isManual && !manual.isFirstStep);
  const goBack = () => {
    if (guide.isOpen) guide.close();
    else if (isStepOpen) stepper.goToPersonalStep();
    else if (isInside && manual.canGoBack) manual.goBack();
    else leave();
  };
  useSystemBack(isInside, goBack);

  const canChoose = methods.length > 1 && !isBusy && step !== ManualPaymentStep.confirm;
  const openMethods = () =>
    navigation.navigate(DepositStackRoutes.PaymentMethods, {
      selectedMethod: method ?? null,
      paymentMethods: methods,
      isDeposit: true,
      onPress: (chosen) => {
        deposit.selectMethod(chosen);
        sendFirebaseDepositMethodClickEvent(chosen.title ?? '');
        manual.reset();
        stepper.reset();
        dispatchDeposit({ type: 'formChanged' });
        dispatchDeposit({ type: 'refusalRead' });
      },
    });

  const press = () => {
    Keyboard.dismiss();
    if (!terms.isTermsBlocking) return void (isManual ? manual.press() : online.press());
    // Everything that is missing or wrong shows at once.
    terms.remindOfTerms();
    void form.handleSubmit(() => {})();
  };

  if (!method) return null;
  const header = {
    title: t(guide.isOpen ? 'paymentGuide:depositSteps' : 'depositScreen:header'),
    goBack,
    testID: 'depositScreen.header',
  };

  if (guide.isOpen) {
    return (
      <Screen header={header} step="guide" scrolls={false}>
        <PaymentGuideContent {...guide} />
      </Screen>
    );
  }
  if (isStepOpen && stepper.aggregatorUrl) {
    return (
      <Screen header={header} step="payment" scrolls={false}>
        <PaymentStepHeader step="payment" paymentType="deposit" containerStyle={styles.steps} />
        <DepositPaymentStep url={stepper.aggregatorUrl} />
      </Screen>
    );
  }
  return (
    <Screen
      header={header}
      step={manual.isFirstStep ? undefined : step}
      contentStyle={styles.content}
      fade={COLORS.PaymentForm.WithdrawalGradient}
      testID="deposit"
      footer={
        <View style={styles.footer}>
          <DepositProblem problem={isManual ? manual.problem : online.problem} />
          <MissedTermsField agreement={terms} testID="deposit.termsAgreement" />
          <PaymentSubmitButton
            // Each step has its own, since a new button ignores the second touch of a double press.
            key={step}
            title={t(step ? BUTTONS[step] : 'depositScreen:confirmButton')}
            onPress={press}
            disabled={isBusy || deposit.areBonusesLoading}
            loading={isBusy}
            loadingText={progress.loadingText || t('depositScreen:loading')}
            testID="deposit.submit"
          />
        </View>
      }
    >
      {stepper.isTwoStepEnabled && <PaymentStepHeader step="personal" paymentType="deposit" />}
      <DepositFields
        deposit={deposit}
        method={method}
        manual={manual}
        manualStep={step}
        guide={guide}
        terms={terms}
        isBusy={isBusy}
        onOpenMethods={canChoose ? openMethods : undefined}
      />
    </Screen>
  );
}

const BUTTONS = {
  amount: 'depositScreen:confirmButton',
  details: 'depositScreen:manualDeposit.iPaid',
  confirm: 'depositScreen:submit',
} as const;

const styles = StyleSheet.create({
  content: { gap: 16 },
  steps: { paddingHorizontal: 16, paddingBottom: 16 },
  footer: { gap: 12 },
});
