import type { ApolloLink, DocumentNode, OperationVariables } from '@apollo/client';
import { getOperationAST } from 'graphql';

const keyOf = (operationName: string | undefined, variables: OperationVariables) =>
  `${operationName} ${JSON.stringify(variables)}`;

/** The requests whose last answer had gaps, and whether entries had to be left out because of them. */
const gaps = new Map<string, { areEntriesLeftOut: boolean }>();

/** Notes what an answer lacks; undefined for a whole one. It is used all the same, but never counts as new. */
export function noteGaps(
  { operationName, variables }: Pick<ApolloLink.Operation, 'operationName' | 'variables'>,
  found: { areEntriesLeftOut: boolean } | undefined,
): void {
  if (found) gaps.set(keyOf(operationName, variables), found);
  else if (gaps.size > 0) gaps.delete(keyOf(operationName, variables));
}

const gapsOf = (query: DocumentNode, variables: OperationVariables) =>
  gaps.size > 0 ? gaps.get(keyOf(getOperationAST(query)?.name?.value, variables)) : undefined;

/** The last answer to this query lacks something. */
export const hasGaps = (query: DocumentNode, variables: OperationVariables): boolean =>
  !!gapsOf(query, variables);

/** It even lacks entries of a list: worth asking again soon. */
export const lacksEntries = (query: DocumentNode, variables: OperationVariables): boolean =>
  gapsOf(query, variables)?.areEntriesLeftOut === true;
