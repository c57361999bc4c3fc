import { type TextKey, t } from '@/shared/i18n';
import { withoutSeparators } from '@/shared/lib/typedText';

type PostcodeCountryRule = {
  readonly pattern: RegExp;
  readonly keyboardType: 'default';
  readonly autoCapitalize: 'characters';
  readonly errorKey: TextKey;
};

/** Four digits, or the newer form: a letter for the province, four digits, three letters for the block. */
const AR_POSTCODE_REGEX = /^(?:\d{4}|[A-Za-z]\d{4}[A-Za-z]{3})$/;

/** Countries whose postcodes are not plain digits. */
export const POSTCODE_COUNTRY_RULES: ReadonlyMap<string | undefined, PostcodeCountryRule> = new Map([
  [
    'AR',
    {
      pattern: AR_POSTCODE_REGEX,
      keyboardType: 'default',
      autoCapitalize: 'characters',
      errorKey: 'withdrawalRequestScreen:errors.postcode.invalid',
    },
  ],
]);

const POSTCODE_COUNTRY_DIGITS: ReadonlyMap<string | undefined, number> = new Map([
  ['AU', 4],
  ['IN', 6],
  ['NG', 6],
  ['KE', 5],
  ['PL', 5],
  ['RS', 5],
  ['CO', 6],
]);

/** Groups of letters and digits, for every country. @public */
export const POSTCODE_REGEX = /^(?=.{3,10}$)[A-Za-z0-9]+(?:[ '-][A-Za-z0-9]+)*$/;

export function validatePostcode(text: string, countryCode?: string): true | string {
  const postcode = withoutSeparators(text);
  const rule = POSTCODE_COUNTRY_RULES.get(countryCode);
  if (rule) return rule.pattern.test(postcode) || t(rule.errorKey);
  if (!/^\d+$/.test(postcode)) return t('withdrawalRequestScreen:errors.postcode.invalid');
  const count = POSTCODE_COUNTRY_DIGITS.get(countryCode);
  return (
    !count || postcode.length === count || t('withdrawalRequestScreen:errors.postcode.digitsCount', { count })
  );
}
