export { GetPopUpConfigurationDocument } from './api/popUps.content';
export { canShowOnMobileApp, canShowVerificationContent } from './canShow';
export { type PopUpStandardModal, usePopUpConfiguration } from './usePopUpConfiguration';
