import { StyleSheet, View } from 'react-native';
import { BannerCarouselSkeleton } from '@/entities/banner';
import { GamesBlockSkeleton, STRIP_ITEM_SIZE } from '@/entities/games';
import { QabListSkeleton } from '@/entities/qab';
import { MiniBonusesPlaceholder } from '@/features/cms';
import { COLORS } from '@/shared/ui';

/** The home while nothing is known of it. */
export const HomeSkeleton = () => (
  <View style={styles.screen} testID="home-screen.loading">
    <BannerCarouselSkeleton />
    <QabListSkeleton />
    <MiniBonusesPlaceholder />
    <GamesBlockSkeleton horizontal skeletonTitle itemSize={STRIP_ITEM_SIZE} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Black },
});
