import { StyleSheet, View } from 'react-native';
import { Panel, Skeleton } from '@/shared/ui';

const Row = ({ left, right }: { left: number; right: number }) => (
  <View style={styles.row}>
    <Skeleton width={left} height={14} />
    <Skeleton width={right} height={14} />
  </View>
);

const WalletTransactionCardSkeleton = () => (
  <Panel padding={8} divided>
    <Row left={140} right={80} />
    <View style={styles.middle}>
      <Skeleton width={100} height={20} />
    </View>
    <Row left={120} right={70} />
  </Panel>
);

const PLACES = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];

/** Stands where the first page of a history will be. */
export const TransactionsHistorySkeleton = () => (
  <View style={styles.column}>
    {PLACES.map((place) => (
      <WalletTransactionCardSkeleton key={place} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 5 },
  middle: { paddingVertical: 8 },
});
