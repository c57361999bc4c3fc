import { useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { sendAppMetricaBannerTapEvent } from '@/shared/analytics';
import { listKeys } from '@/shared/lib/listKeys';
import { followLink, Skeleton, snapping } from '@/shared/ui';
import { type Banner, useBanners } from '../useBannerStore';
import { BANNER_HEIGHT, BannerItem } from './BannerItem';

/** For whom the site's banners are. */
export const BannerCarouselType = { MainBanners: 0, LobbyBanners: 1 } as const;
type BannerCarouselType = (typeof BannerCarouselType)[keyof typeof BannerCarouselType];

type Props = {
  /** Shows these instead of the screen's own banners. */
  banners?: Banner[];
  screen?: BannerCarouselType;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Promotions side by side; the player swipes from one to the next. */
export const BannerCarousel = ({ banners, screen, containerStyle }: Props) =>
  banners ? (
    <BannerStrip banners={banners} containerStyle={containerStyle} />
  ) : (
    <PlacedBanners screen={screen} containerStyle={containerStyle} />
  );

function PlacedBanners({ screen = BannerCarouselType.MainBanners, containerStyle }: Omit<Props, 'banners'>) {
  const { mainBanners, lobbyBanners, loading } = useBanners();
  const banners = screen === BannerCarouselType.LobbyBanners ? lobbyBanners : mainBanners;
  if (loading && banners.length === 0) return <BannerCarouselSkeleton />;
  return <BannerStrip banners={banners} containerStyle={containerStyle} />;
}

function BannerStrip({
  banners,
  containerStyle,
}: {
  banners: Banner[];
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const width = useBannerWidth();
  const interval = width + GAP;
  // Until the player scrolls, only visible cards are rendered.
  const lastInSight = Math.ceil((useWindowDimensions().width - MARGIN) / interval) - 1;
  const [hasMoved, setMoved] = useState(false);
  // Pictures load one card ahead.
  const [reached, setReached] = useState(0);
  if (banners.length === 0) return null;
  const snap = snapping({ interval, inset: MARGIN });
  const keys = listKeys(banners.map(({ id }) => id));
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      scrollEventThrottle={100}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        const last = Math.ceil((contentOffset.x + layoutMeasurement.width) / interval);
        if (last > reached) setReached(last);
        setMoved(true);
      }}
      // The Tab key reaches only what is rendered.
      onFocus={() => setMoved(true)}
      {...snap.list}
      style={[styles.strip, snap.list.style, containerStyle]}
      contentContainerStyle={styles.cards}
      testID="home.banners"
    >
      {banners.map((banner, index) =>
        hasMoved || index <= lastInSight ? (
          <BannerItem
            key={keys[index]}
            item={banner}
            withPicture={index <= Math.max(reached, lastInSight)}
            onPress={() => open(banner)}
            containerStyle={[{ width }, snap.item]}
          />
        ) : (
          <View key={keys[index]} style={[{ width }, snap.item]} />
        ),
      )}
    </ScrollView>
  );
}

function open({ id, title, mobileLink }: Banner): void {
  sendAppMetricaBannerTapEvent(id ?? title ?? mobileLink ?? '');
  if (mobileLink) followLink(mobileLink);
}

/** As wide as a phone; a tablet shows what comes next. */
const useBannerWidth = () => Math.min(useWindowDimensions().width - 2 * MARGIN, MAX_WIDTH);

export function BannerCarouselSkeleton() {
  return (
    <View style={styles.skeleton}>
      <Skeleton width={useBannerWidth()} height={BANNER_HEIGHT} borderRadius={16} />
    </View>
  );
}

const MARGIN = 16;
const GAP = 8;
const MAX_WIDTH = 480;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginBottom: 16 },
  cards: { gap: GAP, paddingHorizontal: MARGIN },
  skeleton: { marginBottom: 16, paddingHorizontal: MARGIN },
});
