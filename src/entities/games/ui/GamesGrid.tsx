import { FlashList } from '@shopify/flash-list';
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getGameKey } from '../gameList';
import type { GameV2 } from '../gameV2';
import { GAMES_LIST_HORIZONTAL_GAP as GAP } from './columns';
import { GameItem } from './GameItem';
import { getItemSize } from './itemSize';

type Props = {
  games: GameV2[];
  columns?: number;
  /** Above the first row, as wide as the screen. */
  header?: ReactElement | null;
  footer?: ReactNode;
  fetchMore?: () => void;
  refreshControl?: ComponentProps<typeof FlashList>['refreshControl'];
  testID?: string;
};

/** Games in columns that scroll: thousands of them cost what a screenful does. */
export function GamesGrid({ games, columns = 3, header, footer, fetchMore, refreshControl, testID }: Props) {
  const width = getItemSize(columns);
  // What the tiles and the gaps around them leave of the screen, on either side.
  const margin = 20 - (GAP / 2) * columns;
  const wide = { marginHorizontal: -margin };
  return (
    <FlashList
      data={games}
      numColumns={columns}
      keyExtractor={getGameKey}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <GameItem game={item} width={width} />
        </View>
      )}
      ListHeaderComponent={header && <View style={wide}>{header}</View>}
      ListFooterComponent={footer ? <View style={wide}>{footer}</View> : null}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onEndReached={fetchMore}
      onEndReachedThreshold={0.3}
      refreshControl={refreshControl}
      contentContainerStyle={{ paddingHorizontal: margin, paddingBottom: 90 }}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ cell: { alignItems: 'center', marginBottom: 16 } });
