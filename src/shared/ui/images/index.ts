/** The application's own pictures, drawn by "npm run pictures" (tools/pictures). */

// In the running brand's colours.
export {
  glow as glowPicture,
  promoEmpty as promoEmptyPicture,
  wheelBackground as wheelBackgroundPicture,
} from './brand';
export { default as balanceEmptyPicture } from './common/balance-empty.png';
export { default as draxaMaintenancePicture } from './common/draxa-maintenance.png';
/** Stands for a game that has no picture address. */
export { default as GAME_IMAGE_FALLBACK } from './common/fallback.png';
export { default as indiaLicenseIcon } from './common/indiaLicenseIcon.png';
export { default as presentCoinsPicture } from './common/present-coins.png';
export { default as registrationBannerPicture } from './common/registration-banner-fallback.png';

// The default brand's, shown by every brand.
export { default as depositErrorPicture } from './orvane/deposit-error.png';
export { default as depositSuccessPicture } from './orvane/deposit-success.png';
export { default as emptyPaymentMethodPicture } from './orvane/empty-payment-method.png';
export { default as errorPicture } from './orvane/errors/error.png';
export { default as errorCasinoPicture } from './orvane/errors/errorCasino.png';
export { default as warningPicture } from './orvane/errors/warning.png';
export { default as giftPicture } from './orvane/gift.png';
export { default as withdrawalsEmptyPicture } from './orvane/withdrawals-empty.png';

export { default as wheelCoinBottomPicture } from './wheel/coin-bottom.webp';
export { default as wheelCoinLowerPicture } from './wheel/coin-lower.webp';
export { default as wheelCoinRightPicture } from './wheel/coin-right.webp';
export { default as wheelCoinUpperPicture } from './wheel/coin-upper.webp';
export { default as wheelNoPrizePicture } from './wheel/no-prize.webp';
export { default as wheelHubPicture } from './wheel/wheel-hub.png';
export { default as wheelHubEmblemPicture } from './wheel/wheel-hub-emblem.png';
export { default as wheelRimPicture } from './wheel/wheel-rim.png';
export { default as wheelWinPicture } from './wheel/win.webp';
