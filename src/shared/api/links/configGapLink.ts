import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { createAppStore } from '@/shared/session';

/**
 * Parts of the configuration that the server could not fill in its last answer. In the cache they are null, as those
 * that a market does not have.
 */
export const useConfigGaps = createAppStore<{ parts: readonly string[] }>(() => ({ parts: [] }));

const isMissing = (data: unknown, path: readonly (string | number)[]): boolean =>
  path.reduce((value, step) => (value as Record<string | number, unknown> | null)?.[step], data) == null;

export const configGapLink = new ApolloLink((operation, forward) => {
  const answer = forward(operation);
  if (operation.operationName !== 'GetAppConfig') return answer;
  return answer.pipe(
    tap(({ data, errors = [] }) => {
      if (!data) return;
      const gaps = errors.flatMap(({ path }) => (path && isMissing(data, path) ? [path] : []));
      // getAppConfig.data.PART
      useConfigGaps.setState({ parts: gaps.map((path) => String(path[2])) });
    }),
  );
});
