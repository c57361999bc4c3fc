import type { ApolloLink } from '@apollo/client';

declare module '@apollo/client' {
  /** The context of a request: callers set the members down to `fetchOptions`, the chain the others. */
  interface DefaultContext {
    /** Sends the request to the federated endpoint, regardless of its document. */
    client?: 'federated';
    /** Nothing about this request is reported. */
    suppressSentry?: boolean;
    /** Does not wait for the first screen, because it is a part of it. */
    isForFirstScreen?: boolean;
    /** Null in place of the answer counts as a failure. */
    needsAnswer?: boolean;
    headers?: Record<string, string>;
    /** The answer from before, where the cache does not have it: what the server can't fill now stays. */
    held?: unknown;
    /** An aborted `signal` ends the request and its retries. */
    fetchOptions?: { signal?: AbortSignal };
    /** The session in which the request entered the chain. */
    sessionEpoch?: number;
    /** The access token that the request was sent with. */
    authToken?: string;
  }
}

export function addHeader(operation: ApolloLink.Operation, name: string, value: string): void {
  operation.setContext({ headers: { ...operation.getContext().headers, [name]: value } });
}

export function isAborted(operation: ApolloLink.Operation): boolean {
  return operation.getContext().fetchOptions?.signal?.aborted === true;
}
