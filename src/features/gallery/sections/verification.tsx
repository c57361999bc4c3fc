import { KycUserStatus } from '@/entities/app-config';
import { VerificationStatus } from '@/entities/profile';
import type { GallerySection } from '../types';

export const verificationSection: GallerySection = {
  name: 'verification',
  title: 'Verification badges',
  render: () => (
    <>
      {Object.values(KycUserStatus).map((status) => (
        <VerificationStatus key={status} kycStatus={status} />
      ))}
      <VerificationStatus isVerified />
      <VerificationStatus />
    </>
  ),
};
