import { firebaseAnalytics } from '@/shared/platform/analytics';

/**
 * The Firebase events, one line each. Reports depend on names and parameters: never rename one. Every event carries
 * the player's id while one is known.
 */
let playerId: string | undefined;

type PlayerId = string | number | null | undefined;
const asText = (id: PlayerId): string | undefined =>
  id === null || id === undefined ? undefined : String(id);

export function setAnalyticsPlayerId(id: PlayerId): void {
  playerId = asText(id);
}

export function sendFirebaseUserId(id: PlayerId): void {
  firebaseAnalytics.setUserId(asText(id) ?? null);
}

export function clearFirebaseAnalyticsIdentity(): void {
  playerId = undefined;
  firebaseAnalytics.setUserId(null);
}

function log(name: string, label?: { eventLabel: string }): void {
  firebaseAnalytics.logEvent(name, playerId === undefined ? label : { ...label, playerid: playerId });
}

const event = (name: string) => () => log(name);
const eventWithLabel = (name: string) => (eventLabel: string) => log(name, { eventLabel });

export const sendFirebaseRegistrationStartedEvent = event('registration_started');
export const sendFirebaseRegistrationPhoneFieldClickEvent = event('registration_phone_field_click');
export const sendFirebaseRegistrationPasswordFieldClickEvent = event('registration_password_field_click');
export const sendFirebaseRegistrationStep1SubmitEvent = event('registration_step1_submit');
export const sendFirebaseRegistrationErrorFormEvent = eventWithLabel('registration_error_form');
export const sendFirebaseRegistrationVerifySmsClickEvent = event('registration_verify_sms_click');
export const sendFirebaseRegistrationVerifySmsSuccessEvent = event('registration_sms_success');

export const sendFirebaseLoginStartedEvent = event('login_started');
export const sendFirebaseLoginPhoneFieldClickEvent = event('login_phone_field_click');
export const sendFirebaseLoginPasswordFieldClickEvent = event('login_password_field_click');
export const sendFirebaseLoginSubmitEvent = event('login_submit');
export const sendFirebaseLoginErrorFormEvent = eventWithLabel('login_error_form');
export const sendFirebaseLoginSuccessEvent = event('login_success');

export const sendFirebaseRecoveryViewEvent = event('recovery_view');
export const sendFirebaseRecoveryPhoneFieldClickEvent = event('recovery_phone_field_click');
export const sendFirebaseRecoveryStep1SubmitEvent = event('recovery_step1_submit');
export const sendFirebaseRecoveryErrorFormEvent = eventWithLabel('recovery_error_form');
export const sendFirebaseRecoveryOtpFieldClickEvent = event('recovery_otp_field_click');
export const sendFirebaseRecoveryPasswordFieldClickEvent = event('recovery_password_field_click');
export const sendFirebaseRecoveryRepeatPasswordFieldClickEvent = event(
  'recovery_repeat_password_field_click',
);
export const sendFirebaseRecoverySubmitEvent = event('recovery_submit');
export const sendFirebaseRecoveryVerifySmsClickEvent = event('recovery_verify_sms_click');
export const sendFirebaseRecoverySmsSuccessEvent = event('recovery_sms_success');
export const sendFirebaseRecoverySuccessEvent = event('recovery_success');

export const sendFirebaseDepositOpenEvent = event('deposit_open');
export const sendFirebaseDepositMethodClickEvent = eventWithLabel('deposit_method_click');
export const sendFirebaseDepositAmountPredefinedClickEvent = eventWithLabel(
  'deposit_amount_predefined_click',
);
export const sendFirebaseDepositButtonSubmitEvent = eventWithLabel('deposit_button_submit');
export const sendFirebaseDepositErrorEvent = eventWithLabel('deposit_error');

export const sendFirebaseWithdrawMethodClickEvent = eventWithLabel('withdraw_method_click');
export const sendFirebaseWithdrawButtonSubmitEvent = eventWithLabel('withdraw_button_submit');
export const sendFirebaseWithdrawErrorEvent = eventWithLabel('withdraw_error');

const WITHDRAW_FIELD_EVENTS = new Map([
  ['firstName', 'withdraw_first_name_field_click'],
  ['lastName', 'withdraw_last_name_field_click'],
  ['phone', 'withdraw_phone_field_click'],
  ['email', 'withdraw_email_field_click'],
  ['amount', 'withdraw_amount_field_click'],
]);

/** Only the fields above have an event: bank accounts, cards and documents have none. */
export function sendFirebaseWithdrawFieldClickEvent(fieldName: string): void {
  const name = WITHDRAW_FIELD_EVENTS.get(fieldName);
  if (name) log(name);
}
