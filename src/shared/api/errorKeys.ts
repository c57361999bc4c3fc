/**
 * The error keys of the server's services, as they stand in `extensions.key` of a GraphQL error.
 * A key is the service's name, ".errors." and the reason; three reasons differ from their member's name.
 * The server may send keys that stand in none of these families.
 */

export const CommonGraphQLErrorKey = {
  SESSION_REVOKED: 'common.errors.session_revoked',
  ACCESS_TOKEN_NOT_FOUND: 'common.errors.access_token_not_found',
  ACCESS_TOKEN_NOT_VALID: 'common.errors.access_token_not_valid',
  ACCESS_TOKEN_EXPIRED: 'common.errors.access_token_expired',
  ACCESS_TOKEN_WITH_WRONG_SECRET: 'common.errors.access_token_with_wrong_secret',
} as const;

export const PamGraphQLErrorKey = {
  INVALID_PARAMETERS: 'pam.errors.invalid_parameters',
  NICKNAME_REQUIRED: 'pam.errors.nickname_required',
  NICKNAME_FORBIDDEN_CHARACTERS: 'pam.errors.nickname_forbidden_characters',
  NICKNAME_NO_LETTER_OR_DIGIT: 'pam.errors.nickname_no_letter_or_digit',
  NICKNAME_EDGE_CHARACTERS: 'pam.errors.nickname_edge_characters',
  NICKNAME_ADJACENT_SEPARATORS: 'pam.errors.nickname_adjacent_separators',
  NICKNAME_NOT_ALLOWED: 'pam.errors.nickname_not_allowed',
  NICKNAME_TOO_SHORT: 'pam.errors.nickname_too_short',
  NICKNAME_TOO_LONG: 'pam.errors.nickname_too_long',
  NO_SELF_EXCLUSION_RECORD_FOUND: 'pam.errors.no_self_exclusion_record_found',
  ALREADY_USED_BY_ANOTHER_USER: 'pam.errors.already_used_by_another_user',
  PROFILE_NOT_FOUND: 'pam.errors.profile_not_found',
  DEVICE_NOT_FOUND: 'pam.errors.device_not_found',
  DEVICE_ALREADY_EXISTS: 'pam.errors.device_already_exists',
  INCORRECT_CONFIRMATION_CODE: 'pam.errors.incorrect_confirmation_code',
  INCORRECT_OTP_CODE: 'pam.errors.incorrect_otp_code',
  CONFIRMATION_CODE_NOT_FOUND: 'pam.errors.confirmation_code_not_found',
  USER_BLOCKED: 'pam.errors.user_blocked',
  USER_RESTRICTED_DUE_TO_RGP: 'pam.errors.user_restricted_due_to_rgp',
  USER_SELF_EXCLUDED: 'pam.errors.user_self_excluded',
  USER_NOT_FOUND: 'pam.errors.user_not_found',
  WRONG_PASSWORD: 'pam.errors.wrong_current_password',
  WEAK_PASSWORD: 'pam.errors.weak_password',
  NEW_PASSWORD_MUST_BE_DIFFERENT: 'pam.errors.new_password_must_be_different',
  IP_REQUIRED: 'pam.errors.ip_required',
  INVALID_TOKEN: 'pam.errors.invalid_token',
  EXCEEDED_CODE_LIMIT: 'pam.errors.exceeded_code_limit',
  PASSWORD_ALREADY_SET: 'pam.errors.password_already_set',
  CONTACT_IN_HISTORY: 'pam.errors.contact_in_history',
  EMAIL_VERIFICATION_TOKEN_INVALID: 'pam.errors.email_verification_token_invalid',
  EMAIL_VERIFICATION_LIMIT_EXCEEDED: 'pam.errors.email_verification_limit_exceeded',
} as const;

export const PaymentGatewayGraphQLErrorKey = {
  DEPOSITS_DISABLED: 'paymentGateway.errors.deposits_disabled',
  UNSUCCESSFUL_DEPOSIT: 'paymentGateway.errors.unsuccessful_deposit',
  UNSUCCESSFUL_WITHDRAWAL: 'paymentGateway.errors.unsuccessful_withdraw',
  WRONG_TX_ID: 'paymentGateway.errors.wrong_tx_id',
  TX_NOT_FOUND: 'paymentGateway.errors.tx_not_found',
  INVALID_PARAMETERS: 'paymentGateway.errors.invalid_parameters',
  PAYMENT_METHODS_NOT_FOUND: 'paymentGateway.errors.payment_methods_not_found',
  USER_BLOCKED_BY_ANTIFRAUD: 'paymentGateway.errors.user_blocked_by_antifraud',
  INVALID_PAYMENT_METHOD: 'paymentGateway.errors.invalid_payment_method',
  PAYMENT_METHOD_DISABLED: 'paymentGateway.errors.payment_method_disabled',
  FIELD_REQUIRED: 'paymentGateway.errors.field_required',
  INVALID_EXTERNAL_ID: 'paymentGateway.errors.invalid_external_id',
  EXTERNAL_ID_ALREADY_USED: 'paymentGateway.errors.external_id_already_used',
  ACTIVE_MANUAL_DEPOSIT_EXISTS: 'paymentGateway.errors.active_manual_deposit_exists',
  PHONE_MISMATCH: 'paymentGateway.errors.phone_mismatch',
  KYC_REQUIRED: 'paymentGateway.errors.kyc_required',
} as const;

export const WalletGraphQLErrorKey = {
  BONUS_NOT_FOUND: 'wallet.errors.bonus_not_found',
  USER_BONUS_NOT_FOUND: 'wallet.errors.user_bonus_not_found',
  CAN_NOT_CANCEL_USER_BONUS: 'wallet.errors.can_not_cancel_user_bonus',
  HOURS_TO_ACCEPT_UNDEFINED: 'wallet.errors.bonus_hours_to_accept_undefined',
  BONUS_NOT_ACTIVE: 'wallet.errors.bonus_not_active',
  BONUS_NOT_AVAILABLE: 'wallet.errors.bonus_not_available',
  BONUS_EXPIRED: 'wallet.errors.bonus_expired',
  BONUS_AMOUNT_NOT_DEFINED: 'wallet.errors.bonus_amount_not_defined',
  BALANCE_NOT_FOUND: 'wallet.errors.balance_not_found',
  UNAUTHORIZED: 'wallet.errors.unauthorized',
  CAN_NOT_CANCEL_WITHDRAWAL: 'wallet.errors.can_not_cancel_withdrawal',
  WITHDRAWAL_REQUEST_NOT_FOUND: 'wallet.errors.withdrawal_request_not_found',
  WITHDRAWALS_DISABLED: 'wallet.errors.withdrawals_disabled',
  NO_INPUT: 'wallet.errors.no_input',
  WRONG_AMOUNT: 'wallet.errors.wrong_amount',
  WRONG_PAYMENT_METHOD: 'wallet.errors.wrong_payment_method',
  USER_NOT_FOUND: 'wallet.errors.user_not_found',
  USER_BLOCKED: 'wallet.errors.user_blocked',
  DEPOSIT_BLOCKED: 'wallet.errors.deposit_blocked',
  USER_BALANCE_NOT_FOUND: 'wallet.errors.user_balance_not_found',
  INSUFFICIENT_FUNDS: 'wallet.errors.insufficient_funds',
  INVALID_PAYMENT_METHOD: 'wallet.errors.invalid_payment_method',
  INVALID_AMOUNT: 'wallet.errors.invalid_amount',
  INVALID_PARAMETERS: 'wallet.errors.invalid_parameters',
  USER_OR_BONUS_NOT_FOUND: 'wallet.errors.user_or_bonus_not_found',
  GAME_SETTINGS_NOT_FOUND: 'wallet.errors.game_settings_not_found',
  KYC_REQUIRED: 'wallet.errors.kyc_required',
  BANK_ACCOUNT_VERIFICATION_REQUIRED: 'wallet.errors.bank_account_verification_required',
  NO_SUCCESSFUL_DEPOSITS: 'wallet.errors.no_successful_deposits',
  INVALID_EXTERNAL_ID: 'wallet.errors.invalid_external_id',
} as const;

/** @public */
export const BigGraphQLErrorKey = {
  FAILED_TO_FETCH_DEFAULT_SEO_CONFIG: 'big.errors.failed_to_fetch_default_seo_config',
  FAILED_TO_FETCH_HELP_CENTER: 'big.errors.failed_to_fetch_help_center',
  FAILED_TO_FETCH_PAYMENT_FORM_CONFIG: 'big.errors.failed_to_fetch_payment_form_config',
  INVALID_PAYMENT_FORM_CONFIG: 'big.errors.invalid_payment_form_config',
  FAILED_TO_FETCH_PAYMENT_GUIDE: 'big.errors.failed_to_fetch_payment_guide',
  FAILED_TO_FETCH_POP_UP_CONFIGURATION: 'big.errors.failed_to_fetch_pop_up_configuration',
} as const;

/** @public */
export const AppsflyerGraphQLErrorKey = {
  INVALID_PARAMETERS: 'appsflyer.errors.invalid_parameters',
} as const;

/** @public */
export const CasinoZiveGraphQLErrorKey = {
  GAME_NOT_FOUND: 'casinoZive.errors.game_not_found',
  GAME_DISABLED: 'casinoZive.errors.game_disabled',
  GAME_ARCHIVED: 'casinoZive.errors.game_archived',
  GAME_LAUNCH_FAILED: 'casinoZive.errors.game_launch_failed',
  SESSION_CREATION_FAILED: 'casinoZive.errors.session_creation_failed',
  INVALID_GAME_ID: 'casinoZive.errors.invalid_game_id',
  INVALID_CURRENCY: 'casinoZive.errors.invalid_currency',
  INVALID_LANGUAGE: 'casinoZive.errors.invalid_language',
  API_REQUEST_FAILED: 'casinoZive.errors.api_request_failed',
  API_EMPTY_RESPONSE: 'casinoZive.errors.api_empty_response',
  INVALID_API_CREDENTIALS: 'casinoZive.errors.invalid_api_credentials',
  ACTION_NOT_ALLOWED: 'casinoZive.errors.action_not_allowed',
} as const;

/** @public */
export const NotificationGraphQLErrorKey = {
  INVALID_PARAMETERS: 'notification.errors.invalid_parameters',
  USER_IS_WRONG: 'notification.errors.user_is_wrong',
  DEVICE_TOKEN_NOT_FOUND: 'notification.errors.device_token_not_found',
} as const;

/** @public */
export const GameManagementGraphQLErrorKey = {
  INVALID_PARAMETERS: 'gameManagement.errors.invalid_parameters',
  FAILED_TO_FETCH_PROVIDERS: 'gameManagement.errors.failed_to_fetch_providers',
  FAILED_TO_FETCH_TABS: 'gameManagement.errors.failed_to_fetch_tabs',
  GAME_NOT_FOUND: 'gameManagement.errors.game_not_found',
  DUPLICATE_EXTERNAL_ID: 'gameManagement.errors.duplicate_external_id',
  DUPLICATE_GAME_ID: 'gameManagement.errors.duplicate_game_id',
  DUPLICATE_SLUG: 'gameManagement.errors.duplicate_slug',
  LIVE_UPDATE_NOT_ALLOWED: 'gameManagement.errors.live_update_not_allowed',
  FAILED_TO_FETCH_PROVIDER_RANKING: 'gameManagement.errors.failed_to_fetch_provider_ranking',
  NOT_FOUND: 'gameManagement.errors.not_found',
  FAILED_TO_FETCH_CATEGORY_PLACEMENT: 'gameManagement.errors.failed_to_fetch_category_placement',
  RECENTLY_PLAYED_UPDATE_CONFLICT: 'gameManagement.errors.recently_played_update_conflict',
  FAILED_TO_FETCH_BET_STAT_CATEGORIES: 'gameManagement.errors.failed_to_fetch_bet_stat_categories',
  FAVORITES_UPDATE_CONFLICT: 'gameManagement.errors.favorites_update_conflict',
  FAILED_TO_FETCH_CATEGORIES_WITH_GAMES: 'gameManagement.errors.failed_to_fetch_categories_with_games',
} as const;

/** @public */
export const CasinoAlaroGraphQLErrorKey = {
  INVALID_PARAMETERS: 'casinoAlaro.errors.invalid_parameters',
} as const;

/** @public */
export const ResponsibleGamingGatewayGraphQLErrorKey = {
  INVALID_PARAMETERS: 'responsibleGamingGateway.errors.invalid_parameters',
  PLAYER_NOT_FOUND: 'responsibleGamingGateway.errors.player_not_found',
  HANDLER_ERROR: 'responsibleGamingGateway.errors.handler_error',
} as const;

export const PromoManagementGraphQLErrorKey = {
  MISSING_KAFKA_PAYLOAD: 'promoManagement.errors.missing_kafka_payload',
  UNSUPPORTED_FREQUENCY: 'promoManagement.errors.unsupported_frequency',
  UNSUPPORTED_TIMEZONE: 'promoManagement.errors.unsupported_timezone',
  INVALID_RESET_TIME: 'promoManagement.errors.invalid_reset_time',
  INVALID_SECTOR_WEIGHTS: 'promoManagement.errors.invalid_sector_weights',
  UNSUPPORTED_AVAILABILITY_MODE: 'promoManagement.errors.unsupported_availability_mode',
  UNSUPPORTED_CONDITION_TYPE: 'promoManagement.errors.unsupported_condition_type',
  INVALID_CAMPAIGN_CONFIG: 'promoManagement.errors.invalid_campaign_config',
  INVALID_ID: 'promoManagement.errors.invalid_id',
  CAMPAIGN_SLOT_TAKEN: 'promoManagement.errors.campaign_slot_taken',
  CAMPAIGN_NOT_FOUND: 'promoManagement.errors.campaign_not_found',
  INVALID_CAMPAIGN_TYPE: 'promoManagement.errors.invalid_campaign_type',
  INVALID_OPERATOR_STATE: 'promoManagement.errors.invalid_operator_state',
  INVALID_CAMPAIGN_WINDOW: 'promoManagement.errors.invalid_campaign_window',
  INVALID_SPINS_PER_PERIOD: 'promoManagement.errors.invalid_spins_per_period',
  INVALID_WHEEL_COUNT: 'promoManagement.errors.invalid_wheel_count',
  INVALID_SECTOR_COUNT: 'promoManagement.errors.invalid_sector_count',
  INVALID_DEPOSIT_BANDS: 'promoManagement.errors.invalid_deposit_bands',
  INVALID_SECTOR_TYPE: 'promoManagement.errors.invalid_sector_type',
  INVALID_REWARD_BONUS: 'promoManagement.errors.invalid_reward_bonus',
  REWARD_BONUS_NOT_REPEATABLE: 'promoManagement.errors.reward_bonus_not_repeatable',
  INVALID_WHEEL_FIELD: 'promoManagement.errors.invalid_wheel_field',
  DUPLICATE_POSITION: 'promoManagement.errors.duplicate_position',
  SPIN_NOT_ALLOWED: 'promoManagement.errors.spin_not_allowed',
  SPIN_SECTOR_NOT_ON_WHEEL: 'promoManagement.errors.spin_sector_not_on_wheel',
  WHEEL_NOT_CONFIGURED: 'promoManagement.errors.wheel_not_configured',
  CAMPAIGN_CHANGED: 'promoManagement.errors.campaign_changed',
  SPIN_RATE_LIMITED: 'promoManagement.errors.spin_rate_limited',
  SPIN_TEMPORARILY_UNAVAILABLE: 'promoManagement.errors.spin_temporarily_unavailable',
  INVALID_CAMPAIGN_REF: 'promoManagement.errors.invalid_campaign_ref',
  INVALID_IDEMPOTENCY_KEY: 'promoManagement.errors.invalid_idempotency_key',
  GRANT_NOT_FOUND: 'promoManagement.errors.grant_not_found',
  GRANT_NOT_RETRYABLE: 'promoManagement.errors.grant_not_retryable',
  INVALID_MONITORING_QUERY: 'promoManagement.errors.invalid_monitoring_query',
  INVALID_REMOVED_AT: 'promoManagement.errors.invalid_removed_at',
  MEMBERSHIP_NOT_FOUND: 'promoManagement.errors.membership_not_found',
} as const;
