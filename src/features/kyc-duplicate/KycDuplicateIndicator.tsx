import { StyleSheet, View } from 'react-native';
import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { NotVerifiedBadge } from '@/shared/ui';

/** Marks the corner of its parent while the player uses a second account. */
export function KycDuplicateIndicator() {
  const { isDuplicate } = useKycDuplicate();
  if (!isDuplicate) return null;
  return (
    <View style={styles.corner} testID="kycDuplicate.indicator">
      <NotVerifiedBadge width={14} height={14} />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: -5, right: -5, pointerEvents: 'none' },
});
