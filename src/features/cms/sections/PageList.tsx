import { type ReactElement, useEffect, useRef, useState } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, View, type ViewToken } from 'react-native';
import { listKeys } from '@/shared/lib/listKeys';
import { COLORS, RefreshControl, ResetBoundariesProvider } from '@/shared/ui';

type Props<Item> = {
  items: readonly Item[];
  getKey: (item: Item) => string;
  renderItem: ListRenderItem<Item>;
  /** How many render in the first frame. */
  firstCount: number;
  /** Refreshes everything in the background. Never fails. */
  onRefresh: () => Promise<unknown>;
  /** Each new value scrolls to the top. */
  scrollToTopId?: number;
  onViewableItemsChanged?: (info: { changed: ViewToken<Item>[] }) => void;
  footer?: ReactElement;
  testID: string;
};

/**
 * A long page of different parts, each mounted when it comes near. They are not recycled, since they have nothing in
 * common.
 */
export function PageList<Item>({
  items,
  getKey,
  firstCount,
  onRefresh,
  scrollToTopId,
  ...props
}: Props<Item>) {
  const keys = listKeys(items.map(getKey));
  const list = useRef<FlatList<Item>>(null);
  const offset = useRef(0);
  const [refreshes, setRefreshes] = useState(0);
  const [pace, setPace] = useState<keyof typeof PACES>('resting');

  useEffect(() => {
    if (pace !== 'starting') return undefined;
    const timer = setTimeout(() => setPace('scrolling'), FIRST_SCROLL_MS);
    return () => clearTimeout(timer);
  }, [pace]);

  useEffect(() => {
    if (scrollToTopId !== undefined) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [scrollToTopId]);

  const refresh = async () => {
    // Remounts parts that have failed.
    setRefreshes(refreshes + 1);
    await onRefresh();
    // A player who has scrolled meanwhile keeps his position.
    if (offset.current < NEAR_TOP) list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  return (
    <ResetBoundariesProvider resetKey={refreshes}>
      <FlatList
        ref={list}
        data={items}
        keyExtractor={(_item, index) => keys[index] ?? ''}
        renderItem={props.renderItem}
        initialNumToRender={firstCount}
        {...PACES[pace]}
        // When parts above change their height, the visible part stays in place. At the top, new parts are shown.
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 10 }}
        ListHeaderComponent={Space}
        ListFooterComponent={props.footer}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          if (pace === 'resting' && offset.current > 0) setPace('starting');
        }}
        scrollEventThrottle={100}
        onViewableItemsChanged={props.onViewableItemsChanged}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refresh()} />}
        style={styles.list}
        testID={props.testID}
      />
    </ResetBoundariesProvider>
  );
}

const NEAR_TOP = 200;

const FIRST_SCROLL_MS = 1_500;

/** How many screens of the page are mounted, and how many parts at a time. */
const PACES = {
  // A player who never scrolls loads little that he does not see.
  resting: { windowSize: 3, maxToRenderPerBatch: 1 },
  // The first scroll must not reach the footer before the parts above it are there.
  starting: { windowSize: 7, maxToRenderPerBatch: 2 },
  // One at a time keeps the scrolling smooth.
  scrolling: { windowSize: 7, maxToRenderPerBatch: 1 },
};

const Space = () => <View style={styles.space} />;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: COLORS.Background.Black },
  space: { height: 16 },
});
