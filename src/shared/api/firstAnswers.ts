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
 * What the first screen is drawn from, as it comes from the device or the server. Writing it into the client's cache and
 * reading it there again would take half of the time until then. Undefined when the start is over: all answers are in
 * the cache.
 */
export const useFirstAnswers = createAppStore<{ answers?: FirstAnswer[] }>(() => ({}));

/** Stands in for a query that the client need not know yet: it reads each document several times when it first sees it. */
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

/** Gives the answer to the first screen, or to the cache when that has it all. */
export function keepAnswer(answer: FirstAnswer): void {
  const { answers } = getState();
  if (answers) answers.push(answer);
  else cache.writeQuery(answer);
}

/** From now on the cache knows everything. Whoever reads or changes it calls this first. */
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
