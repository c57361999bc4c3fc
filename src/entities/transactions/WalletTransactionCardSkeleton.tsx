import { StyleSheet, View } from 'react-native';
import { Panel, Skeleton } from '@/shared/ui';

const Row = ({ left, right }: { left: number; right: number }) => (
  <View style={styles.row}>
    <Skeleton width={left} height={14} />
    <Skeleton width={right} height={14} />
  </View>
);

/** Stands where a transaction will be. */
export const WalletTransactionCardSkeleton = () => (
  <Panel padding={8} divided>
    <Row left={140} right={80} />
    <View style={styles.row}>
      <Skeleton width={100} height={20} />
    </View>
    <Row left={120} right={70} />
  </Panel>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 4 },
});
