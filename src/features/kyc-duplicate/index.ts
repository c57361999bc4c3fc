export { KycDuplicateIndicator } from './KycDuplicateIndicator';
export { KycDuplicateInfoBlock } from './KycDuplicateInfoBlock';
export { KycDuplicatePopup } from './KycDuplicatePopup';
