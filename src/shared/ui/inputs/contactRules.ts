import type { TFunction } from '@/shared/i18n';
import type { ContactFieldMode } from '@/shared/lib/contact';
import { isPhoneComplete, validateEmailOrPhone } from '@/shared/lib/contact';
import type { PhoneMaskConfig } from '@/shared/lib/phoneMaskConfig';
import { validateEmail } from '@/shared/lib/validateEmail';
import { validateEmailLength } from '@/shared/lib/validateEmailLength';

/** The rules of a contact field; the message of the first broken one is shown. */
export function contactRules(t: TFunction<'contactInput'>, mode: ContactFieldMode, phone: PhoneMaskConfig) {
  const validate = {
    auto: (value: string) =>
      (/[A-Za-z@]/.test(value) && validateEmailLength(value)) ||
      validateEmailOrPhone({
        value,
        country: { mask: phone.mask, dial_code: phone.code },
        errorMessages: {
          required: t('requiredError'),
          email: t('emailError'),
          invalid: t('invalidError'),
        },
      }),
    email: (value: string) => validateEmailLength(value) ?? validateEmail(value, t('emailError')),
    phone: (value: string) => isPhoneComplete(value, phone) || t('phoneError'),
  }[mode];
  return { required: t('requiredError'), validate };
}
