import { StyleSheet } from 'react-native';
import { COLORS, PaymentWebView, useScreenInsets } from '@/shared/ui';
import { getPaymentOutcome } from '../getPaymentOutcome';
import { useDepositEnd } from './useDepositEnd';
import { usePaymentPage } from './usePaymentPage';

/** The payment page as the second step of a deposit. The first address on the brand's site ends it. */
export function DepositPaymentStep({ url }: { url: string }) {
  const { bottom } = useScreenInsets();
  usePaymentPage();
  const end = useDepositEnd();
  return (
    <PaymentWebView
      url={url}
      onUrlChange={(address) => end(getPaymentOutcome(address, 'deposit'))}
      containerStyle={[styles.card, { marginBottom: Math.max(bottom, 16) }]}
      testID="deposit.paymentStep"
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 16, overflow: 'hidden', backgroundColor: COLORS.Main.White },
});
