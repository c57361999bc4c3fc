import { followSession } from '@/shared/session';
import { keepMoney } from './leftMoney';
import { useProfile } from './useProfile';

followSession({
  onRestored: () => useProfile.getState().loadProfile(),
  onEnded() {
    keepMoney();
    useProfile.getState().clearProfile();
  },
});

export {
  ProfileBalanceFragmentDoc,
  ProfileFragmentDoc,
  ProfileSettingsFragmentDoc,
  SelfExclusionDocument,
} from './api/profile.federated';
export { isOwnPassword } from './isOwnPassword';
export { onPlayerKnown } from './leftMoney';
export { useResponsibleGamingRequest, useUpdatePersonalInformation } from './mutations';
export {
  BalancePoller,
  useBalancePolling,
  useIsKycProcessing,
  useProfileFocusRefresh,
  useProfilePolling,
} from './pollers';
export { type SelfExclusionDetails, SelfExclusionErrorBlock } from './SelfExclusionErrorBlock';
export { useCurrency } from './useCurrency';
export { type Profile, receiveSavedChange, useProfile } from './useProfile';
export { useProfileLoad } from './useProfileLoad';
export { VerificationStatus } from './VerificationStatus';
