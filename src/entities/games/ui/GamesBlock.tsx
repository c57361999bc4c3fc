import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '@/shared/ui';
import { getGameKey, uniqueGames } from '../gameList';
import type { GameV2 } from '../gameV2';
import { openCategory, openProvider } from '../openGames';
import {
  createCmsColumns,
  createPairs,
  GAMES_LIST_HORIZONTAL_GAP,
  GAMES_LIST_HORIZONTAL_PADDING,
  getCmsRowsCount,
  getVisibleColumnsCount,
} from './columns';
import { GameItem } from './GameItem';
import { GamesBlockHeader } from './GamesBlockHeader';
import { GamesStrip } from './GamesStrip';
import { DEFAULT_ITEM_SIZE } from './itemSize';

/** A list without a page of its own: "Show all" expands it in place. */
export const CUSTOM_CATEGORY = 'CUSTOM_CATEGORY';

/** Games in a folded block. A list that is no longer than this needs no button. */
const FOLDED_COUNT = 9;
const COUNT_WITHOUT_BUTTON = 4;

export type GamesBlockProps = {
  title?: string | null;
  iconUrl?: string | null;
  titleTestID?: string;
  games: readonly (GameV2 | null | undefined)[];
  /** How many games the list has on the server, if that has told. */
  total?: number | null;
  /** Where "Show all" leads: the provider's page, the category's, or the block's own unfolding. */
  providerName?: string | null;
  categorySlug?: string | null;
  /** Opens the category in place of the lobby. */
  buttonHandler?: () => void;
  setExpandedHandler?: () => void;
  expanded?: boolean;
  /** The button stands beside the title, with the number of games. */
  buttonTop?: boolean;
  /** A strip; else a grid of two columns, as high as its games. */
  horizontal?: boolean;
  twoRows?: boolean;
  /** Rows that a page of the server gives the strip; short lists take fewer. */
  displayMethodRows?: number | null;
  sliced?: boolean;
  itemSize?: number;
  fetchMore?: () => Promise<unknown>;
};

/** Games under a title, with the way to all of them. */
export function GamesBlock(props: GamesBlockProps) {
  const { title, iconUrl, categorySlug, total, displayMethodRows, buttonTop, expanded, horizontal } = props;
  const { t } = useTranslation('categories');
  const games = uniqueGames(props.games);
  const count = (displayMethodRows ? total : undefined) ?? games.length;

  const showAll = () => {
    if (props.providerName) openProvider(props.providerName);
    else if (!categorySlug || categorySlug === CUSTOM_CATEGORY) props.setExpandedHandler?.();
    else if (props.buttonHandler) props.buttonHandler();
    else openCategory({ slug: categorySlug, title, iconUrl });
  };

  return (
    <View style={styles.block}>
      <View style={styles.inset}>
        <GamesBlockHeader
          title={title}
          iconUrl={iconUrl}
          hasButton={buttonTop && count > COUNT_WITHOUT_BUTTON}
          count={total}
          onShowAll={showAll}
          testID={props.titleTestID ?? `games-block.${categorySlug ?? props.providerName}.title`}
        />
      </View>
      {horizontal ? <Strip {...props} games={games} /> : <Grid {...props} games={games} />}
      {!buttonTop && !expanded && (
        <Button
          type={ButtonType.Secondary}
          title={t('showAll')}
          onPress={showAll}
          containerStyle={styles.inset}
        />
      )}
    </View>
  );
}

type ListProps = Omit<GamesBlockProps, 'games'> & { games: GameV2[] };

const folded = ({ games, sliced, expanded }: ListProps) =>
  sliced && !expanded ? games.slice(0, FOLDED_COUNT) : games;

function Strip(props: ListProps) {
  const { twoRows, displayMethodRows, categorySlug, itemSize = DEFAULT_ITEM_SIZE, fetchMore } = props;
  const visibleColumns = getVisibleColumnsCount(useWindowDimensions().width, itemSize);
  const games = folded(props);
  const rows = displayMethodRows ? getCmsRowsCount(games.length, displayMethodRows, visibleColumns) : 1;
  const columns =
    twoRows && !displayMethodRows ? createPairs(games) : createCmsColumns(games, rows, visibleColumns);
  // Keyed by category, so that a recycled row starts at its beginning.
  return <GamesStrip key={categorySlug} columns={columns} itemSize={itemSize} fetchMore={fetchMore} />;
}

const Grid = (props: ListProps) => (
  <View style={styles.grid}>
    {folded(props).map((game) => (
      <GameItem key={getGameKey(game)} game={game} width={props.itemSize ?? DEFAULT_ITEM_SIZE} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16, marginBottom: 32 },
  inset: { marginHorizontal: GAMES_LIST_HORIZONTAL_PADDING },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: GAMES_LIST_HORIZONTAL_GAP,
    rowGap: 16,
    paddingHorizontal: GAMES_LIST_HORIZONTAL_PADDING,
  },
});
