import { StyleSheet, View } from 'react-native';
import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { COLORS } from '@/shared/ui';
import { KycDuplicateMessage } from './KycDuplicateMessage';

/** The pop-up's message as a part of a screen. */
export function KycDuplicateInfoBlock() {
  const { isDuplicate } = useKycDuplicate();
  if (!isDuplicate) return null;
  return (
    <View style={styles.block} testID="kycDuplicate.block">
      <KycDuplicateMessage variant="block" />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, borderWidth: 1, borderColor: COLORS.State.Orange, borderRadius: 8 },
});
