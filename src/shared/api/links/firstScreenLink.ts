import { ApolloLink } from '@apollo/client';
import { from, mergeMap } from 'rxjs';
import { beginFirstAnswers, endFirstAnswers } from '../firstAnswers';

let firstScreen: Promise<void> | undefined;

/**
 * A start sends a dozen queries. Those for the first screen (`isForFirstScreen`) go first; the others wait until it
 * is rendered. Mutations never wait.
 */
export function holdQueriesUntil(isDrawn: Promise<unknown>): void {
  beginFirstAnswers();
  const release = () => {
    firstScreen = undefined;
    endFirstAnswers();
  };
  firstScreen = isDrawn.then(release, release);
}

export const firstScreenLink = new ApolloLink((operation, forward) =>
  firstScreen && operation.operationType === 'query' && !operation.getContext().isForFirstScreen
    ? from(firstScreen).pipe(mergeMap(() => forward(operation)))
    : forward(operation),
);
