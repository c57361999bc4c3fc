import type { TextInputProps } from 'react-native';
import {
  type FieldRules,
  formatIndiaIfscCodeInput,
  HOLDER_NAME_REGEX,
  IFCS_ACCOUNT_NUMBER_REGEX,
  IFCS_REGEX,
} from '@/entities/payment-methods';
import { type TextKey, t } from '@/shared/i18n';
import { AUTOFILL } from '@/shared/lib/autofill';
import { lookUp } from '@/shared/lib/lookUp';
import { withoutSeparators } from '@/shared/lib/typedText';
import { validateEmail } from '@/shared/lib/validateEmail';
import { validateEmailLength } from '@/shared/lib/validateEmailLength';
import {
  CBU_CVU_REGEX,
  CO_ACCOUNT_NUMBER_REGEX,
  CRYPTO_WALLET_ADDRESS_REGEX,
  CVU_REGEX,
  formatIbanInput,
  IBAN_REGEX,
  UPI_REGEX,
} from './accountNumbers';
import { cleanFieldValue } from './cleanFieldValue';
import { formatDateOfBirthInput, validateDateOfBirth } from './dateOfBirth';
import { POSTCODE_COUNTRY_RULES, validatePostcode } from './postcodes';
import { STATE_REGEX, validateAddress, validateCity, validateName } from './wordRules';

export type PaymentFieldConfig = {
  /** The kind of input; undefined for fields that the screens render themselves. */
  readonly renderer?: 'input' | 'dropdown' | 'phone' | 'playerIdentity' | 'verifiedAccountNumber';
  readonly rules?: FieldRules;
  /**
   * Passed to the text input. None limits the length: a phone cuts pasted text, and a number that is too long would
   * become a valid other one.
   */
  readonly inputProps?: Pick<
    TextInputProps,
    'placeholder' | 'keyboardType' | 'autoCapitalize' | 'autoCorrect' | 'autoComplete' | 'textContentType'
  >;
};

type Options = { readonly countryCode?: string };

/** True or undefined for a valid text, else the message. */
type Check = (text: string) => true | string | undefined;

const matches =
  (pattern: RegExp, error: TextKey): Check =>
  (text) =>
    pattern.test(text) || t(error);

const length =
  (shortest: number, tooShort: TextKey, longest: number, tooLong: TextKey): Check =>
  (text) => {
    if (text.length < shortest) return t(tooShort);
    return text.length <= longest || t(tooLong);
  };

const required = (): FieldRules => ({ required: t('withdrawalRequestScreen:errors.required') });

/**
 * The rules of a text field: the first broken one gives the message. They check the text as it will be sent, lengths
 * included, so that spaces and separators don't matter.
 */
const textRules = (name: string, ...checks: Check[]): FieldRules => ({
  ...required(),
  validate: (value = '') => {
    const text = cleanFieldValue(name, value);
    if (!text) return t('withdrawalRequestScreen:errors.required');
    for (const check of checks) {
      const answer = check(text);
      if (typeof answer === 'string') return answer;
    }
    return true;
  },
});

const input = (inputProps: PaymentFieldConfig['inputProps'], rules: FieldRules): PaymentFieldConfig => ({
  renderer: 'input',
  rules,
  inputProps: { autoCorrect: false, autoComplete: 'off', ...inputProps },
});

const dropdown = (placeholder: TextKey): PaymentFieldConfig => ({
  renderer: 'dropdown',
  rules: required(),
  inputProps: { placeholder: t(placeholder) },
});

const nameLength = length(
  2,
  'withdrawalRequestScreen:errors.names.minLength',
  50,
  'withdrawalRequestScreen:errors.names.maxLength',
);

/** The fields by name. Functions, because their texts depend on the language at the time when the form asks. */
const FIELDS: Readonly<Record<string, ((options: Options) => PaymentFieldConfig) | undefined>> = {
  firstName: () =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.firstName'), autoComplete: 'given-name' },
      textRules('firstName', nameLength, validateName),
    ),
  lastName: () =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.lastName'), autoComplete: 'family-name' },
      textRules('lastName', nameLength, validateName),
    ),
  dateOfBirth: () =>
    input(
      {
        placeholder: t('withdrawalRequestScreen:form.dateOfBirthday'),
        keyboardType: 'number-pad',
        ...AUTOFILL.birthDate,
      },
      textRules('dateOfBirth', validateDateOfBirth),
    ),
  country: () => dropdown('withdrawalRequestScreen:form.country'),
  state: () =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.state'), ...AUTOFILL.region },
      textRules('state', matches(STATE_REGEX, 'withdrawalRequestScreen:errors.state')),
    ),
  city: () =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.city'), ...AUTOFILL.city },
      textRules(
        'city',
        length(
          2,
          'withdrawalRequestScreen:errors.cityAddress.minLength',
          255,
          'withdrawalRequestScreen:errors.cityAddress.maxLength',
        ),
        validateCity,
      ),
    ),
  street: ({ countryCode }) =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.street'), autoComplete: 'street-address' },
      textRules(
        'street',
        length(
          2,
          'withdrawalRequestScreen:errors.address.minLength',
          255,
          'withdrawalRequestScreen:errors.address.maxLength',
        ),
        (text) => validateAddress(text, countryCode),
      ),
    ),
  postcode: ({ countryCode }) => {
    const { keyboardType = 'number-pad', autoCapitalize } = POSTCODE_COUNTRY_RULES.get(countryCode) ?? {};
    return input(
      {
        placeholder: t('withdrawalRequestScreen:form.postcode'),
        keyboardType,
        autoCapitalize,
        autoComplete: 'postal-code',
      },
      textRules('postcode', (text) => validatePostcode(text, countryCode)),
    );
  },
  bank: () => dropdown('withdrawalRequestScreen:form.bank'),
  bankCard: () => dropdown('withdrawalRequestScreen:form.bankCard'),
  bankAccount: () => ({ rules: required() }),
  iban: () =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.iban'), autoCapitalize: 'characters' },
      textRules('iban', matches(IBAN_REGEX, 'withdrawalRequestScreen:errors.iban')),
    ),
  verifiedAccountNumber: () => ({
    renderer: 'verifiedAccountNumber',
    rules: required(),
    inputProps: { placeholder: t('withdrawalRequestScreen:form.verifiedAccountNumber') },
  }),
  holderName: () =>
    input(
      {
        placeholder: t('withdrawalRequestScreen:form.holderName'),
        autoCapitalize: 'characters',
        autoComplete: 'name',
      },
      textRules('holderName', matches(HOLDER_NAME_REGEX, 'withdrawalRequestScreen:errors.holderName')),
    ),
  playerIdentity: () => ({
    renderer: 'playerIdentity',
    rules: required(),
    inputProps: { placeholder: t('withdrawalRequestScreen:form.documentType') },
  }),
  mobileOperator: () => input({ placeholder: 'Mobile Operator' }, textRules('mobileOperator')),
  phone: () => ({ renderer: 'phone' }),
  email: () =>
    input(
      {
        placeholder: 'E-mail',
        keyboardType: 'email-address',
        autoCapitalize: 'none',
        autoComplete: 'email',
      },
      textRules('email', validateEmailLength, (text) =>
        validateEmail(text, t('withdrawalRequestScreen:errors.email.invalid')),
      ),
    ),
  accountNumber: ({ countryCode }) => {
    const isColombian = countryCode === 'CO';
    return input(
      {
        placeholder: t('withdrawalRequestScreen:form.accountNumber'),
        keyboardType: isColombian ? 'number-pad' : undefined,
      },
      textRules(
        'accountNumber',
        matches(
          isColombian ? CO_ACCOUNT_NUMBER_REGEX : IFCS_ACCOUNT_NUMBER_REGEX,
          'withdrawalRequestScreen:errors.accountNumber',
        ),
      ),
    );
  },
  ifscCode: () =>
    input(
      { placeholder: 'IFSC', autoCapitalize: 'characters' },
      textRules('ifscCode', matches(IFCS_REGEX, 'withdrawalRequestScreen:errors.IFSC')),
    ),
  upiId: () =>
    input(
      { placeholder: 'UPI ID', autoCapitalize: 'none' },
      textRules(
        'upiId',
        length(3, 'withdrawalRequestScreen:errors.upiId', 255, 'withdrawalRequestScreen:errors.upiId'),
        matches(UPI_REGEX, 'withdrawalRequestScreen:errors.upiId'),
      ),
    ),
  cbuCvu: () =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.cbuCvu'), keyboardType: 'number-pad' },
      textRules('cbuCvu', matches(CBU_CVU_REGEX, 'withdrawalRequestScreen:errors.cbuCvu')),
    ),
  cvu: () =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.cvu'), keyboardType: 'number-pad' },
      textRules('cvu', matches(CVU_REGEX, 'withdrawalRequestScreen:errors.cvu')),
    ),
  accountType: () => dropdown('withdrawalRequestScreen:form.accountType'),
  cryptoWalletAddress: () =>
    input(
      { placeholder: t('withdrawalRequestScreen:form.cryptoWalletAddress'), autoCapitalize: 'none' },
      textRules(
        'cryptoWalletAddress',
        matches(CRYPTO_WALLET_ADDRESS_REGEX, 'withdrawalRequestScreen:errors.cryptoWalletAddress'),
      ),
    ),
  amount: () => ({}),
};

/** Everything a form needs to show and check the field that a payment method names. */
export const getFieldConfig = (
  name: string,
  { countryCode }: { countryCode?: string | null } = {},
): PaymentFieldConfig =>
  lookUp(FIELDS, name)?.({ countryCode: countryCode || undefined }) ?? { inputProps: { placeholder: '' } };

const FORMATTERS: Readonly<Record<string, ((text: string) => string) | undefined>> = {
  holderName: (text) => text.toUpperCase(),
  dateOfBirth: formatDateOfBirthInput,
  iban: formatIbanInput,
  ifscCode: formatIndiaIfscCodeInput,
  cbuCvu: withoutSeparators,
  cvu: withoutSeparators,
};

/** Formats a field's text at every edit. */
export const getFieldFormatter = (name: string): ((text: string) => string) | undefined =>
  lookUp(FORMATTERS, name);
