import { appMetrica } from '@/shared/platform/analytics';

/**
 * The AppMetrica events, one line each. Reports depend on names and attributes: never rename one. Callers don't wait
 * for them.
 */
export function appMetricaLogEvent(name: string, attributes?: Record<string, unknown>): void {
  appMetrica.reportEvent(name, attributes);
}

const event = (name: string) => () => appMetricaLogEvent(name);
const eventWith = (name: string, attribute: string) => (value: string) =>
  appMetricaLogEvent(name, { [attribute]: value });

/** From this event on everything belongs to the player, including the event itself. */
const eventOfNewPlayer = (name: string) => (playerId: string | undefined) => {
  appMetrica.setUserProfileId(playerId);
  appMetricaLogEvent(name);
};

export const sendAppMetricaFirstSessionEvent = event('am_first_session');
export const sendAppMetricaRegistrationOpenEvent = event('am_reg_form_open');
export const sendAppMetricaRegistrationStartEvent = event('am_reg_start');
export const sendAppMetricaRegistrationCompletedEvent = eventOfNewPlayer('am_reg_completed');
export const sendAppMetricaLoginEvent = eventOfNewPlayer('am_login');
/** @public */
export const sendAppMetricaVerifySuccessEvent = event('am_verify_success');

export const sendAppMetricaDepositOpenEvent = event('am_deposit_open');
export const sendAppMetricaDepositCloseEvent = event('am_deposit_close');
export const sendAppMetricaWithdrawalRequestButtonEvent = event('am_withdrawal_request_button');

export const sendAppMetricaCasinoOpenEvent = event('am_casino_open');
export const sendAppMetricaGamesTabOpenEvent = eventWith('am_games_tab_open', 'slug');
export const sendAppMetricaGameOpenEvent = eventWith('am_game_open', 'game_name');
export const sendAppMetricaProviderListOpenEvent = event('am_provider_list_open');
export const sendAppMetricaProviderChosenEvent = eventWith('am_provider_chosen', 'provider_name');
export const sendAppMetricaSearchHistoryItemEvent = eventWith('am_search_history_item_tap', 'search_query');
export const sendAppMetricaSportOpenEvent = event('am_sport_open');

export const sendAppMetricaPromoOpenEvent = event('am_promo_open');
export const sendAppMetricaOpenPromoCardEvent = eventWith('am_promo_choose', 'bonus_name');
export const sendAppMetricaBannerTapEvent = eventWith('am_banner_tap', 'banner_id');
export const sendAppMetricaQabOpenEvent = eventWith('am_qab_open', 'qab_id');
export const sendAppMetricaSupportChatOpenEvent = event('am_support_chat_open');

/** The event still belongs to the player who leaves. */
export function sendAppMetricaLogoutEvent(): void {
  appMetricaLogEvent('am_logout');
  clearAppMetricaIdentity();
}

/** A session can end without the player; that sends no event. */
export const clearAppMetricaIdentity = (): void => appMetrica.setUserProfileId(undefined);

/** `detail` says why a request failed; a failure without a reason is sent as plain true. */
export function sendAppMetricaWithdrawRequestedSentEvent(
  outcome: 'success' | 'failed',
  detail?: string,
): void {
  appMetricaLogEvent('am_withdraw_requested_sent', { [outcome]: (outcome === 'failed' && detail) || true });
}
