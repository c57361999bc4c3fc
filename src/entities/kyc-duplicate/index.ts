export { getCurrentKycDuplicate, useKycDuplicate } from './kycDuplicate';
export { useKycDuplicateUi } from './useKycDuplicateUi';
