import type { TFunction } from '@/shared/i18n';
import { hasLetter, hasLowercaseLetter, hasUppercaseLetter } from './letters';

export type ResolvedPasswordPolicy = {
  readonly minPasswordLength: number;
  readonly maxPasswordLength: number;
  readonly requireAnyLetter: boolean;
  readonly requireUppercaseLetter: boolean;
  readonly requireLowercaseLetter: boolean;
  readonly requireNumber: boolean;
  readonly requireSpecialCharacter: boolean;
};

/** The server's policy: it may leave out any rule. */
export type PasswordPolicy = {
  readonly [Rule in keyof ResolvedPasswordPolicy]?: ResolvedPasswordPolicy[Rule] | null;
};

export const DEFAULT_PASSWORD_POLICY: ResolvedPasswordPolicy = {
  minPasswordLength: 8,
  maxPasswordLength: 24,
  requireAnyLetter: true,
  requireUppercaseLetter: false,
  requireLowercaseLetter: false,
  requireNumber: true,
  requireSpecialCharacter: false,
};

export function getResolvedPasswordPolicy(policy?: PasswordPolicy | null): ResolvedPasswordPolicy {
  const defaults = DEFAULT_PASSWORD_POLICY;
  return {
    minPasswordLength: policy?.minPasswordLength ?? defaults.minPasswordLength,
    maxPasswordLength: policy?.maxPasswordLength ?? defaults.maxPasswordLength,
    requireAnyLetter: policy?.requireAnyLetter ?? defaults.requireAnyLetter,
    requireUppercaseLetter: policy?.requireUppercaseLetter ?? defaults.requireUppercaseLetter,
    requireLowercaseLetter: policy?.requireLowercaseLetter ?? defaults.requireLowercaseLetter,
    requireNumber: policy?.requireNumber ?? defaults.requireNumber,
    requireSpecialCharacter: policy?.requireSpecialCharacter ?? defaults.requireSpecialCharacter,
  };
}

export const hasDigit = (text: string): boolean => /[0-9]/.test(text);

/** ASCII punctuation and symbols; neither a blank nor a currency sign counts. */
export const hasSpecialCharacter = (text: string): boolean => /[!-/:-@[-`{-~]/.test(text);

/**
 * The message of the first rule that a password breaks; undefined for a valid one. A field that repeats the new
 * password is only compared with the form's field "newPassword".
 */
export function validatePassword(
  t: TFunction<'passwordInput'>,
  password: string,
  watch?: (field: 'newPassword') => unknown,
  isRepetition?: boolean,
  passwordPolicy?: PasswordPolicy | null,
  shouldValidate?: boolean,
): string | undefined {
  if (!shouldValidate || !password) return undefined;
  if (isRepetition) return watch && watch('newPassword') !== password ? t('passwordsDoNotMatch') : undefined;

  const policy = getResolvedPasswordPolicy(passwordPolicy);
  if (password.length < policy.minPasswordLength)
    return t('minLengthError', { count: policy.minPasswordLength });
  if (password.length > policy.maxPasswordLength)
    return t('maxLengthError', { count: policy.maxPasswordLength });
  if (policy.requireAnyLetter && !hasLetter(password)) return t('lettersRequiredError');
  if (policy.requireUppercaseLetter && !hasUppercaseLetter(password)) return t('uppercaseRequiredError');
  if (policy.requireLowercaseLetter && !hasLowercaseLetter(password)) return t('lowercaseRequiredError');
  if (policy.requireNumber && !hasDigit(password)) return t('numberRequiredError');
  if (policy.requireSpecialCharacter && !hasSpecialCharacter(password)) return t('specialCharRequiredError');
  return undefined;
}
