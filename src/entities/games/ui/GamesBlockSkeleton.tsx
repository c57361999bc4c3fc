import { Dimensions, StyleSheet, View } from 'react-native';
import { SkeletonGroup, SkeletonText } from '@/shared/ui';
import { CategoryTitleRow } from './CategoryTitleRow';
import { GAMES_LIST_HORIZONTAL_GAP, GAMES_LIST_HORIZONTAL_PADDING } from './columns';
import { GameItemSkeleton } from './GameItemSkeleton';
import { DEFAULT_ITEM_SIZE } from './itemSize';

type Props = {
  horizontal?: boolean;
  twoRows?: boolean;
  displayMethodRows?: number | null;
  title?: string | null;
  iconUrl?: string | null;
  /** A bar where the title will stand, when it is not known yet. */
  skeletonTitle?: boolean;
  titleTestID?: string;
  length?: number;
  itemSize?: number;
};

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Stands for a block whose games are loading: a strip that runs off the screen, or a grid. */
export function GamesBlockSkeleton(props: Props) {
  const { horizontal, title, iconUrl, skeletonTitle, titleTestID, itemSize = DEFAULT_ITEM_SIZE } = props;
  const rows = horizontal ? (props.displayMethodRows ?? (props.twoRows ? 2 : 1)) : 1;
  // Each tile animates, so only those that fit the screen are rendered.
  const length = props.length ?? (horizontal ? Math.ceil(Dimensions.get('window').width / itemSize) : 9);
  return (
    <View style={styles.block}>
      {title || iconUrl ? (
        <View style={styles.header}>
          <CategoryTitleRow title={title} iconUrl={iconUrl} testID={titleTestID} />
        </View>
      ) : (
        skeletonTitle && (
          <View style={styles.header}>
            <SkeletonText width={87} height={23} />
          </View>
        )
      )}
      <SkeletonGroup style={[styles.tiles, !horizontal && styles.grid]}>
        {times(length).map((column) => (
          <View key={column} style={styles.column}>
            {times(rows).map((row) => (
              <GameItemSkeleton key={row} width={itemSize} />
            ))}
          </View>
        ))}
      </SkeletonGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, marginBottom: 32, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 32,
    paddingHorizontal: GAMES_LIST_HORIZONTAL_PADDING,
  },
  tiles: {
    flexDirection: 'row',
    columnGap: GAMES_LIST_HORIZONTAL_GAP,
    rowGap: 16,
    paddingHorizontal: GAMES_LIST_HORIZONTAL_PADDING,
  },
  grid: { flexWrap: 'wrap' },
  column: { gap: 16 },
});
