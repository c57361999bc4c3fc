import { getGraphQLErrorKey } from '../../failures';

export const RECAPTCHA_ERROR_CODE = {
  CONFIG_UNAVAILABLE: 'recaptcha_config_unavailable',
  WEBVIEW_UNAVAILABLE: 'recaptcha_webview_unavailable',
} as const;
type RecaptchaErrorCode = (typeof RECAPTCHA_ERROR_CODE)[keyof typeof RECAPTCHA_ERROR_CODE];

const REQUIRED_KEY = 'pam.errors.recaptcha_required';
const FAILED_KEY = 'pam.errors.recaptcha_failed';

class RecaptchaError extends Error {
  readonly recaptchaCode: RecaptchaErrorCode;

  constructor(code: RecaptchaErrorCode, message: string) {
    super(message);
    this.recaptchaCode = code;
  }
}

export const createRecaptchaError = (code: RecaptchaErrorCode, message: string): Error =>
  new RecaptchaError(code, message);

export const getRecaptchaErrorCode = (value: unknown): RecaptchaErrorCode | undefined =>
  value instanceof RecaptchaError ? value.recaptchaCode : undefined;

/** The server demands a bot check, which this operation was sent without. */
export const isRecaptchaRequiredError = (value: unknown): boolean =>
  getGraphQLErrorKey(value) === REQUIRED_KEY;

/** Failures that the player is told about as a failed security check. */
export const isRecaptchaError = (value: unknown): boolean =>
  isRecaptchaRequiredError(value) ||
  getGraphQLErrorKey(value) === FAILED_KEY ||
  getRecaptchaErrorCode(value) !== undefined;
