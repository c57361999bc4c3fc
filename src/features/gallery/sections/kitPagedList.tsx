import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import {
  COLORS,
  EmptyComponent,
  PagedList,
  type Pages,
  Panel,
  Screen,
  SkeletonItem,
  SwitchSelector,
  Typography,
} from '@/shared/ui';
import type { GallerySection } from '../types';

const ROWS = 3000;
const PAGE = 100;
const KINDS = ['rows', 'empty', 'failed'];
const wait = () => new Promise((resolve) => setTimeout(resolve, 300));
const numbersTo = (end: number) => Array.from({ length: end }, (_, index) => index + 1);

/** Answers slowly; its third page fails once. */
function useNumbers(kind: string): Pages<number> {
  const [count, setCount] = useState(PAGE);
  const hasFailed = useRef(false);
  return {
    listId: kind,
    data: kind === 'failed' ? undefined : numbersTo(kind === 'empty' ? 0 : count),
    loading: false,
    error: kind === 'failed',
    refetch: async () => {
      await wait();
      setCount(PAGE);
    },
    hasNextPage: kind === 'rows' && count < ROWS,
    async loadNextPage() {
      await wait();
      if (count === 2 * PAGE && !hasFailed.current) {
        hasFailed.current = true;
        throw new Error('no answer');
      }
      setCount(count + PAGE);
    },
  };
}

function Numbers() {
  const [kind, setKind] = useState('rows');
  return (
    <Screen header={{ title: `${ROWS} wierszy` }} scrolls={false}>
      <PagedList
        pages={useNumbers(kind)}
        keyOf={String}
        renderItem={(number) => (
          <Panel testID="kit.paged.row">
            <Text style={styles.text}>Транзакция {number}</Text>
          </Panel>
        )}
        header={
          <SwitchSelector
            states={KINDS.map((value) => ({ value, title: value }))}
            onChange={setKind}
            containerStyle={styles.switch}
            testID="kit.paged.kind"
          />
        }
        placeholder={<SkeletonItem.Card height={60} />}
        empty={<EmptyComponent title="Nie masz jeszcze żadnych transakcji." />}
        testID="kit.paged"
      />
    </Screen>
  );
}

export const kitPagedList: GallerySection = {
  name: 'kit-paged-list',
  title: 'A list that grows by pages',
  isScreen: true,
  render: () => <Numbers />,
};

const styles = StyleSheet.create({
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  switch: { marginBottom: 16 },
});
