import { StyleSheet, Text, View } from 'react-native';
import {
  PaymentForm,
  type PaymentMethod,
  PaymentMethodItem,
  TermsAgreementField,
  type usePaymentGuide,
  type useTermsAgreement,
} from '@/features/payment-form';
import { sendFirebaseDepositAmountPredefinedClickEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';
import { dispatchDeposit, ManualPaymentStep } from '../deposits';
import { ManualDepositDetails, ManualDepositReferenceInput } from '../manual-deposit';
import { getMethodLimits } from '../methodLimits';
import { DepositBonusPlaceholder, DepositBonusSelector } from './DepositBonusSelector';
import type { DepositFormState } from './useDepositForm';
import type { useManualDeposit } from './useManualDeposit';

type Props = {
  deposit: DepositFormState;
  method: PaymentMethod;
  manual: ReturnType<typeof useManualDeposit>;
  /** For manual transfers only. */
  manualStep: ManualPaymentStep | undefined;
  guide: ReturnType<typeof usePaymentGuide>;
  terms: ReturnType<typeof useTermsAgreement>;
  isBusy: boolean;
  /** Missing where there is nothing to choose. */
  onOpenMethods: (() => void) | undefined;
};

/** What the player fills in: by which method he pays, how much, and what that method asks for. */
export function DepositFields(props: Props) {
  const { deposit, method, manual, manualStep, guide, terms, isBusy, onOpenMethods } = props;
  const { form, presets, bonus } = deposit;
  const { t } = useTranslation('depositScreen');
  const guideProps = { guide, presets, paymentGuideId: method.paymentGuideId, type: 'deposit' } as const;

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          {t('title')}
        </Text>
        {onOpenMethods && (
          <Button
            type={ButtonType.Link}
            title={t('allMethods')}
            onPress={onOpenMethods}
            testID="deposit.allMethods"
          />
        )}
      </View>
      <PaymentMethodItem method={method} selected showLimits={false} onPress={() => onOpenMethods?.()} />
      {manualStep !== ManualPaymentStep.confirm && (
        <PaymentForm
          form={form}
          type="deposit"
          method={{ ...method, ...getMethodLimits(method) }}
          presets={presets}
          guide={guide}
          manualStep={manualStep}
          disabled={isBusy}
          onPreset={(amount) => {
            dispatchDeposit({ type: 'refusalRead' });
            sendFirebaseDepositAmountPredefinedClickEvent(String(amount));
          }}
          bonusSelector={
            bonus.showSelector ? (
              <DepositBonusSelector
                bonuses={bonus.eligibleBonuses}
                selectedCampaignId={bonus.selectedCampaignId}
                onSelect={(campaignId) => {
                  dispatchDeposit({ type: 'refusalRead' });
                  bonus.selectBonus(campaignId);
                }}
              />
            ) : (
              <DepositBonusPlaceholder isLoading={deposit.areBonusesLoading} onRetry={deposit.retryBonuses} />
            )
          }
          amountTestID="deposit.amount"
        />
      )}
      {manualStep === ManualPaymentStep.details && method.manualDetails && (
        <ManualDepositDetails {...method.manualDetails} {...guideProps} />
      )}
      {manualStep === ManualPaymentStep.confirm && (
        <ManualDepositReferenceInput
          control={manual.control}
          serverError={manual.error}
          onErrorClear={manual.clearError}
          disabled={isBusy}
          {...guideProps}
        />
      )}
      <TermsAgreementField agreement={terms} testID="deposit.termsAgreement" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: COLORS.PaymentForm.Background },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...Typography.TitleBold, flexShrink: 1, color: COLORS.PaymentForm.Header },
});
