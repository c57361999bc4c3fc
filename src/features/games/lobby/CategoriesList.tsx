import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FAVORITES } from '@/entities/games';
import { useAuth } from '@/entities/session';
import { useTranslation } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { COLORS, FavoriteLabelIcon, Skeleton } from '@/shared/ui';
import type { CasinoTab } from '../tabs/useCasinoTabs';
import { CategoriesListItem } from './CategoriesListItem';
import type { LobbySelection } from './useLobbySelection';

type Props = {
  tabs: CasinoTab[];
  loading: boolean;
  /** The slug of the chosen chip. */
  selected: string | undefined;
  select: (selection: LobbySelection) => void;
};

type Chips = Record<string, { x: number; width: number }>;

/** The row of chips: the player's favourites and the casino's tabs. The chosen one comes into view. */
export function CategoriesList({ tabs, loading, selected, select }: Props) {
  const { t } = useTranslation('lobbyNavigation');
  const isAuth = useAuth((state) => state.isAuth);
  const row = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [chips, setChips] = useState<Chips>({});
  const chip = lookUp(chips, selected);
  const place = chip && width ? Math.max(0, chip.x + chip.width / 2 - width / 2) : 0;
  useEffect(() => row.current?.scrollTo({ x: place }), [place]);

  const measure =
    (slug: string) =>
    ({ nativeEvent: { layout } }: { nativeEvent: { layout: { x: number; width: number } } }) =>
      setChips((all) => ({ ...all, [slug]: { x: layout.x, width: layout.width } }));

  if (loading && tabs.length === 0) return <CategoriesListSkeleton />;
  if (!isAuth && tabs.length === 0) return null;
  const title = t('favorites');
  return (
    <ScrollView
      ref={row}
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      contentContainerStyle={styles.content}
      testID="games.categories"
    >
      <View role="tablist" style={styles.band}>
        {isAuth && (
          <CategoriesListItem
            name={title}
            Icon={FavoriteLabelIcon}
            isActive={selected === FAVORITES}
            onPress={() => select({ category: { slug: FAVORITES, title } })}
            onLayout={measure(FAVORITES)}
            testID="games.categories.favorites"
          />
        )}
        {tabs.map(({ slug, name, icon }) => (
          <CategoriesListItem
            key={slug}
            name={name ?? ''}
            iconUrl={icon}
            isActive={selected === slug}
            onPress={() => slug && select({ tab: { slug } })}
            onLayout={measure(slug ?? '')}
            testID={`games.categories.${slug}`}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const CategoriesListSkeleton = () => (
  <View style={[styles.band, styles.waiting]} testID="games.categories.loading">
    <Skeleton width={77} height={40} />
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  band: { flexDirection: 'row', padding: 4, borderRadius: 8, backgroundColor: COLORS.Background.Body },
  waiting: { marginHorizontal: 16 },
});
