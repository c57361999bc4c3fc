import { StyleSheet, Text, View } from 'react-native';
import { isKycConfirmed, KycUserStatus } from '@/entities/app-config';
import { type ParseKeys, useTranslation } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { COLORS, NotVerifiedBadge, ProcessingBadge, Typography, VerifiedBadge } from '@/shared/ui';

const labels: Readonly<Record<string, ParseKeys<'personalArea'>>> = {
  [KycUserStatus.CONFIRMED]: 'identLevel.confirmed',
  [KycUserStatus.NOT_CONFIRMED]: 'identLevel.not_confirmed',
  [KycUserStatus.PROCESSING]: 'identLevel.processing',
  [KycUserStatus.REJECTED]: 'identLevel.rejected',
  [KycUserStatus.EXPIRED]: 'identLevel.expired',
  [KycUserStatus.DENIED]: 'identLevel.denied',
};

type VerificationStatusProps = {
  /** The state of the player's identity; without it the badge tells of one contact or document. */
  kycStatus?: string | null;
  isVerified?: boolean;
  testID?: string;
};

export function VerificationStatus({ kycStatus, isVerified = false, testID }: VerificationStatusProps) {
  const { t } = useTranslation('personalArea');
  const isConfirmed = kycStatus ? isKycConfirmed(kycStatus) : isVerified;
  const label = lookUp(labels, kycStatus) ?? (isConfirmed ? 'data.verified' : 'data.notVerified');
  const isProcessing = kycStatus === KycUserStatus.PROCESSING;
  const Badge = isConfirmed ? VerifiedBadge : isProcessing ? ProcessingBadge : NotVerifiedBadge;

  return (
    <View style={styles.row} testID={testID}>
      <Text style={styles.label}>{t(label)}</Text>
      <Badge />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  label: { ...Typography.Info, flexShrink: 1, color: COLORS.Text.Primary, textAlign: 'right' },
});
