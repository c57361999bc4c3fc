import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, StepProgress, Typography } from '@/shared/ui';
import type { PaymentStep } from './usePaymentStepper';

type Props = {
  step: PaymentStep;
  paymentType: 'deposit' | 'withdrawal';
  containerStyle?: StyleProp<ViewStyle>;
};

/** Where the player is in a payment of two steps, and what comes next. */
export function PaymentStepHeader({ step, paymentType, containerStyle }: Props) {
  const { t } = useTranslation('paymentSteps');
  const isPersonal = step === 'personal';
  const lastHint = paymentType === 'deposit' ? 'nextStepDepositProcess' : 'nextStepWithdrawalProcess';
  return (
    <View style={[styles.header, containerStyle]} testID="paymentSteps.header">
      <Text role="heading" style={styles.title} testID="paymentSteps.title">
        {t(isPersonal ? 'personalDetailsTitle' : 'paymentDetailsTitle')}
      </Text>
      <StepProgress total={2} current={isPersonal ? 1 : 2} testID="paymentSteps.progress" />
      <Text style={styles.hint} testID="paymentSteps.hint">
        {t(isPersonal ? 'nextStepPaymentDetails' : lastHint)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8 },
  title: { ...Typography.Headline3Bold, color: COLORS.Text.Primary },
  hint: { ...Typography.Info, color: COLORS.Text.Info },
});
