import { KYC_REJECT_REASON } from '@/entities/app-config';
import { type Profile, useProfile } from '@/entities/profile';

type Facts = Partial<Pick<Profile, 'kycRejectReason' | 'kycDuplicateAccounts'>>;

/** Whether the server refused the player's identity because he has another account, and how to sign in to that one. */
export function getKycDuplicate({ kycRejectReason, kycDuplicateAccounts }: Facts) {
  const contacts = kycDuplicateAccounts?.find((account) => account?.email || account?.phone) ?? null;
  return { isDuplicate: kycRejectReason === KYC_REJECT_REASON.DUPLICATE && contacts !== null, contacts };
}

export const getCurrentKycDuplicate = () => getKycDuplicate(useProfile.getState().profile ?? {});

export function useKycDuplicate() {
  const kycRejectReason = useProfile((state) => state.profile?.kycRejectReason);
  const kycDuplicateAccounts = useProfile((state) => state.profile?.kycDuplicateAccounts);
  return getKycDuplicate({ kycRejectReason, kycDuplicateAccounts });
}
