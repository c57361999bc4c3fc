import type { DocumentNode, OperationVariables } from '@apollo/client';
import { Kind, OperationTypeNode } from 'graphql';
import { errorReporting } from '@/shared/platform/errorReporting';
import { createAppStore } from '@/shared/session';
import { cache } from './cache';

type FirstAnswer = {
  query: DocumentNode;
  variables: OperationVariables;
  data: unknown;
};

/**
 * The answers for the first screen, from the device or the server. Writing them into the Apollo cache and reading
 * them back would take half of the time until then. Undefined after the start, when all answers are in the cache.
 */
export const useFirstAnswers = createAppStore<{ answers?: FirstAnswer[] }>(() => ({}));

/** Replaces a query that Apollo need not know yet: it processes each document several times when it first sees it. */
export const NOTHING: DocumentNode = {
  kind: Kind.DOCUMENT,
  definitions: [
    {
      kind: Kind.OPERATION_DEFINITION,
      operation: OperationTypeNode.QUERY,
      selectionSet: {
        kind: Kind.SELECTION_SET,
        selections: [{ kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } }],
      },
    },
  ],
};

const { getState, setState } = useFirstAnswers;

export const isStarting = (): boolean => !!getState().answers;

export const beginFirstAnswers = (): void => setState({ answers: [] });

export function findFirstAnswer(query: unknown, variables: OperationVariables | undefined): unknown {
  const { answers } = getState();
  if (!answers?.length) return undefined;
  const wanted = JSON.stringify(variables);
  return answers.find((answer) => answer.query === query && JSON.stringify(answer.variables) === wanted)
    ?.data;
}

/** Passes the answer to the first screen during the start, and writes it into the cache afterwards. */
export function keepAnswer(answer: FirstAnswer): void {
  const { answers } = getState();
  if (answers) answers.push(answer);
  else cache.writeQuery(answer);
}

/** Ends the start: moves all answers into the cache. Call it before reading or changing the cache. */
export function endFirstAnswers(): void {
  const { answers } = getState();
  if (!answers) return;
  try {
    cache.batch({
      update() {
        for (const answer of answers) cache.writeQuery(answer);
      },
    });
  } catch (failure) {
    errorReporting.captureException(failure);
  }
  setState({ answers: undefined });
}
