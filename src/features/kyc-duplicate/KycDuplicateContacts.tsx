import { StyleSheet, Text, View } from 'react-native';
import type { useKycDuplicate } from '@/entities/kyc-duplicate';
import { COLORS, EnvelopeIcon, PhoneIcon, Typography } from '@/shared/ui';

type Props = {
  contacts: ReturnType<typeof useKycDuplicate>['contacts'];
  alignItems: 'center' | 'flex-start';
};

/** The contacts of the player's other account, as the server sends them. */
export function KycDuplicateContacts({ contacts, alignItems }: Props) {
  const { phone, email } = contacts ?? {};
  return (
    <View style={[styles.contacts, { alignItems }]}>
      {phone ? (
        <View style={styles.chip} testID="kycDuplicate.contact.phone">
          <PhoneIcon />
          <Text style={styles.text}>{phone}</Text>
        </View>
      ) : null}
      {email ? (
        <View style={styles.chip} testID="kycDuplicate.contact.email">
          <EnvelopeIcon />
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.text}>
            {email}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  contacts: { gap: 8 },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: COLORS.Opacity.White[10],
  },
  text: { ...Typography.BodyRegular, flexShrink: 1, color: COLORS.Text.Primary },
});
