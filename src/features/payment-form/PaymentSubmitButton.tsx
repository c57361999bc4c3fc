import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button, COLORS } from '@/shared/ui';

/** Sends a payment. It has the colours of the payment form, which not every brand shares with its other buttons. */
export const PaymentSubmitButton = (props: ComponentProps<typeof Button>) => (
  <Button
    isGuarded
    containerStyle={styles.box}
    pressedContainerStyle={styles.pressed}
    disabledContainer={styles.disabled}
    textStyle={styles.label}
    disabledText={styles.disabledLabel}
    loadingTextStyle={styles.loadingLabel}
    {...props}
  />
);

const { PaymentForm } = COLORS;
const filled = (color: string) => ({ backgroundColor: color, borderColor: color });

const styles = StyleSheet.create({
  box: filled(PaymentForm.DepositButton),
  pressed: filled(PaymentForm.DepositButtonPressed),
  disabled: { backgroundColor: PaymentForm.DepositButtonDisabled },
  label: { color: PaymentForm.DepositButtonText },
  disabledLabel: { color: PaymentForm.DepositButtonDisabledText },
  loadingLabel: { color: PaymentForm.DepositButtonLoadingText },
});
