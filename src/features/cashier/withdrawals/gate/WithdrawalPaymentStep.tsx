import { StyleSheet } from 'react-native';
import { COLORS, PaymentWebView, useScreenInsets } from '@/shared/ui';
import { getPaymentOutcome } from '../../getPaymentOutcome';
import { useWithdrawalEnd } from './useWithdrawalEnd';

/** The same page as the second step of the form. The first address on the brand's site ends it. */
export function WithdrawalPaymentStep({ url }: { url: string }) {
  const { bottom } = useScreenInsets();
  const end = useWithdrawalEnd();
  return (
    <PaymentWebView
      url={url}
      onUrlChange={(address) => end(getPaymentOutcome(address, 'withdrawal'))}
      containerStyle={[styles.card, { marginBottom: Math.max(bottom, 16) }]}
      testID="withdrawal.paymentStep"
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 16, overflow: 'hidden', backgroundColor: COLORS.Main.White },
});
