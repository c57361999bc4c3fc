export { HOLDER_NAME_REGEX, IFCS_ACCOUNT_NUMBER_REGEX, IFCS_REGEX } from '@/entities/payment-methods';
export { validateEmailLength } from '@/shared/lib/validateEmailLength';
export { getBankOptions } from '../banks';
export {
  ACCOUNT_TYPE_OPTION_VALUES,
  CBU_CVU_REGEX,
  CO_ACCOUNT_NUMBER_REGEX,
  CRYPTO_WALLET_ADDRESS_MAX_LENGTH,
  CRYPTO_WALLET_ADDRESS_REGEX,
  CVU_REGEX,
  formatIbanInput,
  IBAN_REGEX,
  UPI_REGEX,
} from './accountNumbers';
export { DATE_OF_BIRTH_REGEX, formatDateOfBirthInput, validateDateOfBirth } from './dateOfBirth';
export { getFieldConfig, getFieldFormatter, type PaymentFieldConfig } from './fieldConfig';
export {
  CDI_REGEX,
  CUIL_REGEX,
  CUIT_REGEX,
  DEFAULT_PLAYER_IDENTITY_OPTION_VALUES,
  DNI_REGEX,
  FOREIGN_ID_REGEX,
  formatCuit,
  LICENSE_REGEX,
  NATIONAL_ID_REGEX,
  NIN_REGEX,
  PASSPORT_REGEX,
  PLAYER_IDENTITY_DOCUMENT_TYPE_CONFIG,
  PLAYER_IDENTITY_OPTIONS_BY_COUNTRY,
  type PlayerIdentityDocumentType,
  stripCuitFormat,
} from './identityDocuments';
export { PAYMENT_FIELD_NAMES } from './names';
export { POSTCODE_REGEX, validatePostcode } from './postcodes';
export { getStateOptions, type StateOption } from './states';
export {
  CITY_REGEX,
  NAMES_REGEX,
  STATE_REGEX,
  STREET_REGEX,
  validateAddress,
  validateCity,
  validateName,
} from './wordRules';
