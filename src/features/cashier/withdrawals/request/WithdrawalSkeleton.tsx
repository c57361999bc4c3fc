import { StyleSheet, View } from 'react-native';
import { PaymentFormSkeleton } from '../../PaymentFormSkeleton';
import { AvailableInfo } from './AvailableInfo';

/** The form keeps its place below the balance while both load. */
export const WithdrawalSkeleton = () => (
  <View style={styles.column}>
    <AvailableInfo value={undefined} currency="" />
    <PaymentFormSkeleton />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 16 } });
