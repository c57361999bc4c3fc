import type { ApolloLink, DocumentNode, OperationVariables } from '@apollo/client';
import { getOperationAST } from 'graphql';

const keyOf = (operationName: string | undefined, variables: OperationVariables) =>
  `${operationName} ${JSON.stringify(variables)}`;

const lacking = new Set<string>();
let lastLackedAt = Number.NEGATIVE_INFINITY;

/** Notes whether the answer lacks entries. It is shown all the same, but asked for again soon. */
export function noteEntries(
  { operationName, variables }: Pick<ApolloLink.Operation, 'operationName' | 'variables'>,
  areAllThere: boolean,
): void {
  if (areAllThere && lacking.size === 0) return;
  const key = keyOf(operationName, variables);
  if (areAllThere) {
    lacking.delete(key);
  } else {
    lacking.add(key);
    lastLackedAt = Date.now();
  }
}

/** The last answer to this query lacks entries. */
export const lacksEntries = (query: DocumentNode, variables: OperationVariables): boolean =>
  lacking.size > 0 && lacking.has(keyOf(getOperationAST(query)?.name?.value, variables));

/** For data that may have come with any query: one of the answers since then lacks entries. */
export const haveLackedEntriesSince = (time: number): boolean => lastLackedAt >= time;
