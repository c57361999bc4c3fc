import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Panel, Skeleton, SkeletonItem } from '@/shared/ui';

type Props = { showProgressBar?: boolean; containerStyles?: StyleProp<ViewStyle> };

export const PromoCardSkeleton = ({ showProgressBar = false, containerStyles }: Props) => (
  <Panel padding={0} containerStyle={[styles.card, containerStyles]}>
    <Skeleton style={styles.picture} />
    <View style={styles.panel}>
      <SkeletonItem.Text width="80%" height={20} />
      <SkeletonItem.Text />
      <SkeletonItem.Text width="60%" />
      {showProgressBar && <Skeleton height={8} />}
      <View style={styles.row}>
        <SkeletonItem.Button width={120} height={40} />
        <SkeletonItem.Text width={60} height={12} />
      </View>
    </View>
  </Panel>
);

/** The promo screen while its list is on its way. */
export const LoadingPromoSkeleton = () => (
  <View style={styles.screen} testID="promo-screen.loading">
    <PromoCardSkeleton showProgressBar />
    <PromoCardSkeleton />
    <PromoCardSkeleton />
  </View>
);

/** The home's strip of small cards while its list is on its way. */
export const MiniBonusesListSkeleton = () => (
  <View style={styles.strip}>
    <View style={styles.row}>
      <Skeleton width={100} height={24} />
      <Skeleton width={80} height={32} borderRadius={8} />
    </View>
    <Skeleton height={66} borderRadius={16} />
  </View>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  picture: { aspectRatio: 288 / 133, borderRadius: 0 },
  panel: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  screen: { flex: 1, gap: 16, padding: 16, overflow: 'hidden' },
  strip: { gap: 16, paddingHorizontal: 16 },
});
