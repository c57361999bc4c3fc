export { GetPopUpConfigurationDocument } from './api/popUps.content';
