export { GetPopUpConfigurationDocument } from './api/popUps.content';
export { usePopUpConfiguration } from './usePopUpConfiguration';
