import type { FieldRules } from '@/entities/payment-methods';
import { type ParseKeys, t } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { withoutSeparators } from '@/shared/lib/typedText';

export const NIN_REGEX = /^\d{11}$/;
export const PASSPORT_REGEX = /^[A-Z]{1,2}\d{7}$/;
export const LICENSE_REGEX = /^NGR\d{10,12}$/;
export const DNI_REGEX = /^\d{7,8}$/;
export const CUIT_REGEX = /^\d{2}-\d{8}-\d$/;
export const CUIL_REGEX = CUIT_REGEX;
export const CDI_REGEX = CUIT_REGEX;
export const NATIONAL_ID_REGEX = /^\d{6,10}$/;
export const FOREIGN_ID_REGEX = /^\d{6,12}$/;

export type PlayerIdentityDocumentType =
  'NIN' | 'PASSPORT' | 'DRIVING_LICENSE' | 'DNI' | 'CUIT' | 'CUIL' | 'CDI' | 'CC' | 'CE';

type PlayerIdentityDocumentConfig = {
  /** Keys of the namespace "withdrawalRequestScreen". */
  readonly labelKey: ParseKeys<'withdrawalRequestScreen'>;
  readonly errorKey: ParseKeys<'withdrawalRequestScreen'>;
  readonly placeholder: string;
  readonly regex: RegExp;
  /** Formats the number while it is typed; without one it is typed in capitals. */
  readonly formatter?: (text: string) => string;
  readonly keyboardType?: 'number-pad';
};

/** Tax numbers are shown as "20-12345678-9". An extra digit is not cut: the rule refuses it. */
export function formatCuit(text: string): string {
  const digits = stripCuitFormat(text);
  return [digits.slice(0, 2), digits.slice(2, 10), digits.slice(10)].filter(Boolean).join('-');
}

/** A tax number as it is sent. */
export const stripCuitFormat = withoutSeparators;

export const PLAYER_IDENTITY_DOCUMENT_TYPE_CONFIG: Readonly<
  Record<PlayerIdentityDocumentType, PlayerIdentityDocumentConfig>
> = {
  NIN: {
    labelKey: 'playerIdentity.cni',
    errorKey: 'errors.nin',
    placeholder: 'NIN',
    regex: NIN_REGEX,
  },
  PASSPORT: {
    labelKey: 'playerIdentity.passport',
    errorKey: 'errors.passport',
    placeholder: 'Passport Number',
    regex: PASSPORT_REGEX,
  },
  DRIVING_LICENSE: {
    labelKey: 'playerIdentity.drivingLicense',
    errorKey: 'errors.license',
    placeholder: 'License Number',
    regex: LICENSE_REGEX,
  },
  DNI: {
    labelKey: 'playerIdentity.dni',
    errorKey: 'errors.dni',
    placeholder: 'National ID (DNI)',
    regex: DNI_REGEX,
    keyboardType: 'number-pad',
  },
  CUIT: {
    labelKey: 'playerIdentity.cuit',
    errorKey: 'errors.cuit',
    placeholder: 'Tax ID (CUIT)',
    regex: CUIT_REGEX,
    formatter: formatCuit,
    keyboardType: 'number-pad',
  },
  CUIL: {
    labelKey: 'playerIdentity.cuil',
    errorKey: 'errors.cuil',
    placeholder: 'Labor ID (CUIL)',
    regex: CUIL_REGEX,
    formatter: formatCuit,
    keyboardType: 'number-pad',
  },
  CDI: {
    labelKey: 'playerIdentity.cdi',
    errorKey: 'errors.cdi',
    placeholder: 'Foreign Tax ID (CDI)',
    regex: CDI_REGEX,
    formatter: formatCuit,
    keyboardType: 'number-pad',
  },
  CC: {
    labelKey: 'playerIdentity.nationalIdCard',
    errorKey: 'errors.nationalId',
    placeholder: 'National ID',
    regex: NATIONAL_ID_REGEX,
    keyboardType: 'number-pad',
  },
  CE: {
    labelKey: 'playerIdentity.foreignIdCard',
    errorKey: 'errors.foreignId',
    placeholder: 'Foreign ID',
    regex: FOREIGN_ID_REGEX,
    keyboardType: 'number-pad',
  },
};

/** Documents offered where the country has no list of its own. */
export const DEFAULT_PLAYER_IDENTITY_OPTION_VALUES: readonly PlayerIdentityDocumentType[] = [
  'NIN',
  'PASSPORT',
  'DRIVING_LICENSE',
];

export const PLAYER_IDENTITY_OPTIONS_BY_COUNTRY: Readonly<
  Record<string, readonly PlayerIdentityDocumentType[] | undefined>
> = {
  AR: ['DNI', 'CUIT', 'CUIL', 'CDI'],
  CO: ['CC', 'CE'],
};

/** The documents that a market's players may show. */
export const getDocumentTypes = (countryCode: string | undefined): readonly PlayerIdentityDocumentType[] =>
  lookUp(PLAYER_IDENTITY_OPTIONS_BY_COUNTRY, countryCode) ?? DEFAULT_PLAYER_IDENTITY_OPTION_VALUES;

/** What the form knows of a document type; nothing for none and for one that it does not know. */
export const getDocumentConfig = (
  type: string | null | undefined,
): PlayerIdentityDocumentConfig | undefined => lookUp(PLAYER_IDENTITY_DOCUMENT_TYPE_CONFIG, type);

/** The rules of the number field that stands below a chosen document type. */
export const getDocumentNumberRules = (type: string): FieldRules => ({
  required: t('withdrawalRequestScreen:errors.required'),
  validate: (value = '') => {
    const config = getDocumentConfig(type);
    const number = withoutSeparators(value);
    if (!number) return t('withdrawalRequestScreen:errors.required');
    if (!config || config.regex.test(config.formatter?.(number) ?? number)) return true;
    return t(`withdrawalRequestScreen:${config.errorKey}`);
  },
});
