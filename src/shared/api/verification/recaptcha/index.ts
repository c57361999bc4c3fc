export {
  getRecaptchaErrorCode,
  isRecaptchaError,
  isRecaptchaRequiredError,
  RECAPTCHA_ERROR_CODE,
} from './errors';
export { RecaptchaContext, RecaptchaProvider, useRecaptcha, useRecaptchaSession } from './RecaptchaProvider';
export type { AppCheckMode, RecaptchaConfig } from './types';
