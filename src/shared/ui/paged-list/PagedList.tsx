import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '../button';
import { Loaded, useRefresh, useScreenInsets } from '../screen';
import { RefreshControl } from '../scroll';
import { COLORS, Typography } from '../theme';
import { useKeptOffset } from './useKeptOffset';
import { type Pages, useNextPage } from './useNextPage';

type Props<Item> = {
  pages: Pages<Item>;
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement | null;
  /** The row's type: rows are recycled for others of the same type only. */
  typeOf?: (item: Item) => string;
  columns?: number;
  /** Filters or a title. Scrolls with the rows and stays in every state of the list. */
  header?: ReactElement;
  /** Shown below the loaded rows. */
  footer?: ReactElement;
  placeholder?: ReactNode;
  empty?: ReactNode;
  testID?: string;
};

/**
 * A paged list that loads more while the player scrolls. Only rows near the visible part are rendered, and their
 * views are recycled: a row with state of its own must reset it for a new item (`useRecyclingState` of FlashList).
 * Use it in a `Screen` with `scrolls={false}`.
 */
export function PagedList<Item>({
  pages,
  keyOf,
  renderItem,
  typeOf,
  columns = 1,
  header,
  footer,
  placeholder,
  empty,
  testID,
}: Props<Item>) {
  const { bottom } = useScreenInsets();
  const refresh = useRefresh(pages.refetch);
  const next = useNextPage(pages);
  const items = pages.data ?? [];
  const { listId } = pages;
  const list = useRef<FlashListRef<Item>>(null);
  useKeptOffset(list);
  // Another list begins at its start.
  // biome-ignore lint/correctness/useExhaustiveDependencies: its name tells one list from another
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [listId]);
  // The list reports its end only once. If a page does not fill the screen, the end is still visible, so load the
  // next one.
  const { onEndReached } = next;
  const goOn = useEffectEvent(() => {
    if (isNearEnd(list.current)) onEndReached();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that came
  useEffect(() => {
    const frame = requestAnimationFrame(goOn);
    return () => cancelAnimationFrame(frame);
  }, [items.length]);
  return (
    <FlashList
      ref={list}
      data={items}
      keyExtractor={keyOf}
      // Makes it scrollable by the arrow keys, also when no row can be pressed.
      tabIndex={0}
      renderItem={({ item }) => (
        <View style={columns > 1 ? styles.cell : styles.row}>{renderItem(item)}</View>
      )}
      getItemType={typeOf}
      numColumns={columns}
      onEndReached={onEndReached}
      // Three times the phones' default, so that rows are ready before a fast scroll reaches them.
      drawDistance={750}
      // New entries appear at the top: don't keep the old ones in place.
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={<RefreshControl {...refresh} />}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <Loaded
          key={listId}
          load={pages}
          placeholder={placeholder}
          isEmpty={() => true}
          empty={empty}
          testID={testID}
        >
          {() => null}
        </Loaded>
      }
      ListEmptyComponentStyle={styles.rest}
      ListFooterComponent={
        items.length > 0 ? (
          <>
            <NextPage {...next} testID={testID} />
            {footer}
          </>
        ) : null
      }
      contentContainerStyle={{
        flexGrow: 1,
        paddingHorizontal: columns > 1 ? 12 : 16,
        paddingBottom: bottom + 16,
      }}
      testID={testID}
    />
  );
}

function isNearEnd<Item>(list: FlashListRef<Item> | null): boolean {
  const visible = list?.getWindowSize().height;
  if (!list || !visible) return false;
  const rest = list.getChildContainerDimensions().height - list.getAbsoluteLastScrollOffset() - visible;
  return rest < visible / 2;
}

type NextPageProps = Pick<ReturnType<typeof useNextPage>, 'status' | 'retry'> & {
  testID: string | undefined;
};

function NextPage({ status, retry, testID }: NextPageProps) {
  const { t } = useTranslation('errorPlaceholder');
  if (status === 'loading') return <ActivityIndicator color={COLORS.Icons.Brand} style={styles.footer} />;
  if (status !== 'failed') return null;
  return (
    <View role="alert" style={styles.footer}>
      <Text style={styles.text}>{t('defaultDescription')}</Text>
      <Button
        type={ButtonType.Secondary}
        title={t('defaultRetryButton')}
        onPress={retry}
        testID={testID && `${testID}.nextPage.retry`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: 8 },
  cell: { flex: 1, paddingHorizontal: 4, paddingBottom: 8 },
  rest: { flexGrow: 1 },
  footer: { alignItems: 'center', gap: 8, padding: 16 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
});
