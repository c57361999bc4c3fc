export { PaymentWebView, type PaymentWebViewProps } from './PaymentWebView';
