import { StyleSheet } from 'react-native';
import { KycUserStatus } from '@/entities/app-config';
import { IdentLevelItem, PersonalDataTagWithConfirmation } from '@/features/profile';
import { TagType } from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

export const profileSection: GallerySection = {
  name: 'profile',
  title: 'Rows of the personal area',
  render: () => (
    <>
      <State name="Contacts: missing, not confirmed" style={styles.column}>
        <PersonalDataTagWithConfirmation
          tagType={TagType.Base}
          confirmationType="email"
          contactConfirmed={false}
        />
        <PersonalDataTagWithConfirmation
          tagType={TagType.Base}
          confirmationType="phone"
          contact="919876543210"
          contactConfirmed={false}
        />
      </State>
      <State name="How far an identity is proven" style={styles.column}>
        {Object.values(KycUserStatus).map((kycStatus) => (
          <IdentLevelItem key={kycStatus} profile={{ kycStatus }} />
        ))}
      </State>
    </>
  ),
};

const styles = StyleSheet.create({ column: { gap: 16, paddingTop: 80 } });
