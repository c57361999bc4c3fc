import { useRef, useState } from 'react';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import type { Load } from '../screen';

/** The state of a paged list, as its hook returns it. */
export type Pages<Item> = Load<readonly Item[]> & {
  /**
   * Identifies the list when one hook returns several, for instance by filter: a page that is loading for one must
   * not affect the next.
   */
  listId?: string;
  hasNextPage: boolean;
  /** Loads the next page into `data`. Rejects when that fails. */
  loadNextPage: () => Promise<unknown>;
};

type PageLoad = { listId: string | undefined; status: 'loading' | 'failed' };

/**
 * Loads one page at a time. After a failure only the player retries: otherwise scrolling would keep requesting from a
 * broken server.
 */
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
