import { useState } from 'react';
import { useAuth } from './useAuth';

type Request<Page> = {
  /** The session that the page plays for. A visitor's page has none. */
  owner: number | undefined;
  loading: boolean;
  page?: Page;
  error?: unknown;
};

/**
 * An embedded page whose address carries the player's session. It is stored nowhere else, the newest request wins,
 * and the page closes with the session that it was made for. What a visitor has open stays when he signs in.
 */
export function useSessionPage<Page>() {
  const epoch = useAuth((state) => state.epoch);
  const [newest, setNewest] = useState<Request<Page>>();
  const isCurrent = newest && (newest.owner === undefined || newest.owner === epoch);
  const { loading = false, page, error }: Partial<Request<Page>> = isCurrent ? newest : {};

  return {
    loading,
    page,
    error,
    /** Never fails: what went wrong is in `error`. A `quiet` load keeps an earlier error until it has succeeded. */
    async load(request: () => Promise<Page>, quiet = false): Promise<void> {
      const session = useAuth.getState();
      const started = {
        owner: session.isAuth ? session.epoch : undefined,
        loading: true,
        error: quiet ? error : undefined,
      };
      setNewest(started);
      const finish = (outcome: { page: Page } | { error: unknown }) =>
        setNewest((present) =>
          present === started ? { owner: started.owner, loading: false, ...outcome } : present,
        );
      try {
        finish({ page: await request() });
      } catch (failure) {
        finish({ error: failure });
      }
    },
    /** The page at the address failed to load. */
    fail: () =>
      setNewest((present) => present && { ...present, page: undefined, error: new Error('No page') }),
  };
}
