import { useRef, useState } from 'react';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import type { Load } from '../screen';

/** A list that comes in pages, as its hook tells of it. */
export type Pages<Item> = Load<readonly Item[]> & {
  /** Names the list where one hook gives several, as by a filter: a page that is on its way for one says nothing of the next. */
  listId?: string;
  hasNextPage: boolean;
  /** Adds the next page to `data`, or fails. */
  loadNextPage: () => Promise<unknown>;
};

type PageLoad = { listId: string | undefined; status: 'loading' | 'failed' };

/** One page at a time. After a failure the player asks again: scrolling alone would knock at a broken server for ever. */
export function useNextPage({ listId, hasNextPage, loadNextPage }: Pages<unknown>) {
  const [load, setLoad] = useState<PageLoad>();
  const running = useRef<PageLoad>(undefined);
  const status = load?.listId === listId ? load?.status : undefined;

  const loadNext = async () => {
    if (!hasNextPage || (running.current && running.current.listId === listId)) return;
    const mine: PageLoad = { listId, status: 'loading' };
    const end = (result?: PageLoad) => {
      if (running.current !== mine) return;
      running.current = undefined;
      setLoad(result);
    };
    running.current = mine;
    setLoad(mine);
    await loadNextPage().then(
      () => end(),
      () => end({ listId, status: 'failed' }),
    );
  };

  useAskAgain(status === 'failed', loadNext);

  return {
    status,
    retry: () => void loadNext(),
    onEndReached: () => {
      if (status !== 'failed') void loadNext();
    },
  };
}
