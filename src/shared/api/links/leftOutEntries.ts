import type { ApolloLink, DocumentNode, OperationVariables } from '@apollo/client';
import { getOperationAST } from 'graphql';

const keyOf = (operationName: string | undefined, variables: OperationVariables) =>
  `${operationName} ${JSON.stringify(variables)}`;

const lacking = new Set<string>();

/** Notes whether the answer lacks entries. It is shown all the same, but asked for again soon. */
export function noteEntries(
  { operationName, variables }: Pick<ApolloLink.Operation, 'operationName' | 'variables'>,
  areAllThere: boolean,
): void {
  if (areAllThere && lacking.size === 0) return;
  const key = keyOf(operationName, variables);
  if (areAllThere) lacking.delete(key);
  else lacking.add(key);
}

/** The last answer to this query lacks entries. */
export const lacksEntries = (query: DocumentNode, variables: OperationVariables): boolean =>
  lacking.size > 0 && lacking.has(keyOf(getOperationAST(query)?.name?.value, variables));
