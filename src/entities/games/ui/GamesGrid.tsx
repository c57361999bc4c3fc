import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList, type Pages, SkeletonGroup } from '@/shared/ui';
import { getGameKey } from '../gameList';
import type { GameV2 } from '../gameV2';
import { GameItem } from './GameItem';
import { GameItemSkeleton } from './GameItemSkeleton';
import { getColumns, getItemSize } from './itemSize';

type Props = Omit<
  ComponentProps<typeof PagedList<GameV2>>,
  'pages' | 'keyOf' | 'renderItem' | 'placeholder'
> & {
  pages: Pages<GameV2>;
};

/** Games in columns that scroll, by pages. */
export function GamesGrid({ columns: onPhone = 3, ...props }: Props) {
  const columns = getColumns(onPhone);
  const width = getItemSize(columns);
  return (
    <PagedList
      {...props}
      columns={columns}
      keyOf={getGameKey}
      renderItem={(game) => (
        <View style={styles.cell}>
          <GameItem game={game} width={width} />
        </View>
      )}
      placeholder={<Placeholder columns={columns} width={width} />}
    />
  );
}

const ROWS = 5;

const Placeholder = ({ columns, width }: { columns: number; width: number }) => (
  <SkeletonGroup style={styles.waiting}>
    {Array.from({ length: columns * ROWS }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: equal places without a state
      <View key={place} style={[styles.cell, { width: `${100 / columns}%` }]}>
        <GameItemSkeleton width={width} />
      </View>
    ))}
  </SkeletonGroup>
);

const styles = StyleSheet.create({
  cell: { alignItems: 'center', marginBottom: 8 },
  waiting: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
});
