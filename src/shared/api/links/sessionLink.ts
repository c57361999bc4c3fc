import { ApolloLink } from '@apollo/client';
import { map, race, Subject } from 'rxjs';
import { SessionExpiredError } from '../authErrors';

const ends = new Subject<void>();

const expiry = ends.pipe(
  map(() => {
    throw new SessionExpiredError();
  }),
);

/** Cancels the running queries. Call it after the session has changed, so that new queries get their own answers. */
export const endQueries = (): void => ends.next();

/** A query is cancelled with the session that sent it. A mutation continues: it may have reached the server. */
export const sessionLink = new ApolloLink((operation, forward) =>
  operation.operationType === 'query' ? race(expiry, forward(operation)) : forward(operation),
);
