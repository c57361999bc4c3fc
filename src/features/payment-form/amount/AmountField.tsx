import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountInput, COLORS, useTextField } from '@/shared/ui';
import { inputLook } from '../inputs/fieldLook';
import type { PaymentFormState } from '../state/usePaymentForm';
import { AmountLimits } from './AmountLimits';
import { amountRules } from './amountRules';
import type { MethodLimits } from './limits';

type Props = MethodLimits & {
  form: Pick<PaymentFormState, 'control' | 'trigger'>;
  currency: string;
  availableToWithdrawalAmount?: number;
  /** The amount of a manual transfer can't change once the player sees where to send it. */
  amountDisabled?: boolean;
  onFieldFocus?: () => void;
  testID?: string;
};

/** The limit that a broken rule stands for. */
const LIMIT_OF_RULE: Readonly<Record<string, 'min' | 'max' | undefined>> = {
  minLimit: 'min',
  maxLimit: 'max',
};

/** The amount of a payment in whole units, with what keeps it from being sent. */
export function AmountField({
  form: { control, trigger },
  currency,
  minLimit,
  maxLimit,
  availableToWithdrawalAmount,
  amountDisabled = false,
  onFieldFocus,
  testID,
}: Props) {
  const limits = { minLimit, maxLimit };
  const { ref, ...field } = useTextField({
    control,
    name: 'amount',
    rules: amountRules({ ...limits, availableToWithdrawalAmount }),
  });
  const isFilled = field.value !== '';
  const broken = LIMIT_OF_RULE[field.errorType ?? ''];

  // Another method or a new balance validates the amount again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bounds are what it waits for
  useEffect(() => {
    if (isFilled) void trigger('amount');
  }, [minLimit, maxLimit, availableToWithdrawalAmount, trigger]);

  return (
    <View
      accessibilityValue={{ text: field.error ? 'error' : 'valid' }}
      testID={testID && `${testID}.wrapper`}
    >
      <AmountInput
        {...inputLook}
        ref={ref}
        currency={currency}
        value={field.value}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        onFocus={onFieldFocus}
        error={field.error}
        errorText={field.errorText}
        FooterTextComponent={
          field.error && !broken ? undefined : (
            <AmountLimits
              limits={amountDisabled ? {} : limits}
              currency={currency}
              broken={broken}
              errorText={field.errorText}
              testID={testID && `${testID}.limits`}
            />
          )
        }
        editable={!amountDisabled}
        autoComplete="off"
        autoCorrect={false}
        showClearBtn={!amountDisabled}
        containerStyle={[inputLook.containerStyle, amountDisabled && styles.transfer]}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  transfer: { backgroundColor: COLORS.PaymentForm.ManualInputBackground },
});
