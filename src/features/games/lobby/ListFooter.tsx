import { StyleSheet, View } from 'react-native';
import { WinnersPane } from '@/features/winners';
import { reportBroken, withErrorBoundaryAndSuspense } from '@/shared/ui';

const WinnersWithBoundary = withErrorBoundaryAndSuspense(WinnersPane, {
  onError: (error, info) => reportBroken('WinnersPane', error, info),
});

/** What stands below all games of the casino. */
export const ListFooter = () => (
  <View style={styles.footer}>
    <WinnersWithBoundary />
  </View>
);

// The list has margins for its rows; the wins run from edge to edge.
const styles = StyleSheet.create({ footer: { marginTop: 16, marginHorizontal: -16 } });
