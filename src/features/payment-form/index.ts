export { getFieldConfig, getFieldFormatter, type PaymentFieldConfig } from './fields';
export { mapFormToAccount } from './state/mapFormToAccount';
export { getEffectivePresets } from './state/paymentConfig';
export { usePaymentForm } from './state/usePaymentForm';
