import { ApolloLink } from '@apollo/client';
import { map, race, Subject } from 'rxjs';
import { SessionExpiredError } from '../authErrors';

const ends = new Subject<void>();

const expiry = ends.pipe(
  map(() => {
    throw new SessionExpiredError();
  }),
);

/** Fails the queries that run. Call it when the session has changed, so that whoever asks again gets his own answer. */
export const endQueries = (): void => ends.next();

/** A query ends with the session that asked for it. What changes something on the server may have reached it: it goes on. */
export const sessionLink = new ApolloLink((operation, forward) =>
  operation.operationType === 'query' ? race(expiry, forward(operation)) : forward(operation),
);
