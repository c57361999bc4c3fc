import { StyleSheet, View } from 'react-native';
import { COLORS, SkeletonColor, SkeletonFormField, SkeletonText } from '@/shared/ui';

/** The form's card as it will stand: the method, the amount with its limits and presets, and two fields. */
export const PaymentFormSkeleton = () => (
  <SkeletonColor.Provider value={COLORS.PaymentForm.InputBackground}>
    <View style={styles.card}>
      <SkeletonText width="60%" height={20} />
      <SkeletonFormField height={64} />
      <View style={styles.amount}>
        <SkeletonFormField height={40} />
        <SkeletonText width="70%" />
      </View>
      <View style={styles.presets}>
        {['low', 'middle', 'high'].map((preset) => (
          <SkeletonFormField key={preset} height={40} style={styles.preset} />
        ))}
      </View>
      <SkeletonFormField height={40} />
      <SkeletonFormField height={40} />
    </View>
  </SkeletonColor.Provider>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: COLORS.PaymentForm.Background },
  amount: { gap: 4 },
  presets: { flexDirection: 'row', gap: 8 },
  preset: { flex: 1 },
});
