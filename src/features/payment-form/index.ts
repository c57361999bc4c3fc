export { getBankOptions, getFieldConfig, getFieldFormatter, type PaymentFieldConfig } from './fields';
