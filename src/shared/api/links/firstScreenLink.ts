import { ApolloLink } from '@apollo/client';
import { from, mergeMap } from 'rxjs';
import { beginFirstAnswers, endFirstAnswers } from '../firstAnswers';

let firstScreen: Promise<void> | undefined;

/**
 * The start brings a dozen queries. Those of the first screen (`isForFirstScreen`) have the network and the processor to
 * themselves until it is drawn. What changes something on the server never waits.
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
