import type { ApolloLink, DocumentNode, OperationVariables } from '@apollo/client';
import { getOperationAST } from 'graphql';
import { createAppStore } from '@/shared/session';
import type { Path } from './acceptGaps';

const keyOf = (operationName: string | undefined, variables: OperationVariables) =>
  `${operationName} ${JSON.stringify(variables)}`;

type Gaps = Readonly<Record<string, readonly Path[]>>;

/**
 * The requests whose last answer had gaps, each with those that matter. In the cache a gap looks like something that does
 * not exist.
 */
const useGaps = createAppStore<Gaps>(() => ({}));

/**
 * Notes what an answer lacks although it is needed: an entry that was left out of its list, or a part of the
 * configuration. Undefined for a whole answer; any other is used all the same, but never counts as new.
 */
export function noteGaps(
  { operationName, variables }: Pick<ApolloLink.Operation, 'operationName' | 'variables'>,
  needed: readonly Path[] | undefined,
): void {
  const noted = useGaps.getState();
  if (!needed && Object.keys(noted).length === 0) return;
  const key = keyOf(operationName, variables);
  const { [key]: before, ...others } = noted;
  if (needed) useGaps.setState({ [key]: needed });
  else if (before) useGaps.setState(others, true);
}

const gapsOf = (gaps: Gaps, query: DocumentNode, variables: OperationVariables) =>
  gaps[keyOf(getOperationAST(query)?.name?.value, variables)];

/** The last answer to this query lacks something. */
export const hasGaps = (query: DocumentNode, variables: OperationVariables): boolean =>
  !!gapsOf(useGaps.getState(), query, variables);

/** It even lacks entries of a list: worth asking again soon. */
export const lacksEntries = (query: DocumentNode, variables: OperationVariables): boolean =>
  !!gapsOf(useGaps.getState(), query, variables)?.length;

/** Tells whether the last answer to this query, which has no variables, lacks a field that is needed. */
export function useGap(query: DocumentNode): (field: string) => boolean {
  const paths = useGaps((gaps) => gapsOf(gaps, query, {}));
  return (field) => !!paths?.some((path) => path.includes(field));
}
