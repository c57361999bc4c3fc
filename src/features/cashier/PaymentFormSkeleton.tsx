import { StyleSheet, View } from 'react-native';
import { SkeletonFormField } from '@/shared/ui';

/** The method, the amount with its presets, and two fields. */
export const PaymentFormSkeleton = () => (
  <View style={styles.form}>
    {['method', 'amount', 'presets', 'first', 'second'].map((part) => (
      <SkeletonFormField key={part} />
    ))}
  </View>
);

const styles = StyleSheet.create({ form: { gap: 16 } });
