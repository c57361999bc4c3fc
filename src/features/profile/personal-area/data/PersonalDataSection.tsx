import { useProfile } from '@/entities/profile';
import { KycDuplicateInfoBlock } from '@/features/kyc-duplicate';
import { Loaded, SkeletonCard } from '@/shared/ui';
import { PersonalData } from './PersonalData';
import { VerificationBanner } from './VerificationBanner';

export function PersonalDataSection() {
  const { profile, pending, ready, loadProfile } = useProfile();
  return (
    <>
      <KycDuplicateInfoBlock />
      <VerificationBanner />
      <Loaded
        load={{
          data: profile ?? undefined,
          loading: pending,
          error: ready && !pending,
          refetch: loadProfile,
        }}
        placeholder={<SkeletonCard height={480} />}
        testID="personalArea.data"
      >
        {(known) => <PersonalData profile={known} />}
      </Loaded>
    </>
  );
}
