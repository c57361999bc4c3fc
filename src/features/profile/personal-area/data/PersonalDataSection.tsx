import { useProfileLoad } from '@/entities/profile';
import { KycDuplicateInfoBlock } from '@/features/kyc-duplicate';
import { Loaded, SkeletonCard } from '@/shared/ui';
import { PersonalData } from './PersonalData';
import { VerificationBanner } from './VerificationBanner';

export function PersonalDataSection() {
  return (
    <>
      <KycDuplicateInfoBlock />
      <VerificationBanner />
      <Loaded load={useProfileLoad()} placeholder={<SkeletonCard height={480} />} testID="personalArea.data">
        {(known) => <PersonalData profile={known} />}
      </Loaded>
    </>
  );
}
