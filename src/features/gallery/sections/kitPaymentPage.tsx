import { StyleSheet } from 'react-native';
import { AppConfig } from '@/shared/config';
import { PaymentWebView } from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

export const kitPaymentPage: GallerySection = {
  name: 'kit-payment-page',
  title: 'Payment pages',
  render: () => (
    <>
      <State name="Any page of a provider" style={styles.page}>
        <PaymentWebView url={new URL('/verify?id=none', AppConfig.APOLLO_URL).href} enableQrSave />
      </State>
      <State name="Out of reach" style={styles.page}>
        <PaymentWebView url="http://localhost:9999/" />
      </State>
    </>
  ),
};

const styles = StyleSheet.create({ page: { height: 320, marginHorizontal: -16 } });
