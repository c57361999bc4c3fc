import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';

const isNull = (data: ApolloLink.Result['data']) =>
  Object.values(data ?? {}).every((field) => field === null);

/**
 * Callers with `needsAnswer` get a failure where the server answers null: the cache would store that in place of what
 * is shown.
 */
export const nullLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((reply) =>
      operation.getContext().needsAnswer && !reply.errors?.length && isNull(reply.data)
        ? { ...reply, errors: [{ message: 'The server answered null' }] }
        : reply,
    ),
  ),
);
