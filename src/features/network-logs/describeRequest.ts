import type { LoggedRequest } from '@/shared/api/requestLog';

export type Outcome = 'running' | 'answered' | 'failed';

/** All operations go to the same address: the name of the operation tells more. */
export function titleOf({ requestBody, url }: LoggedRequest): string {
  return (
    /"operationName":"(\w+)"/.exec(requestBody)?.[1] ?? url.replace(/^\w+:\/\/[^/?#]*|[?#].*$/g, '') ?? url
  );
}

/** A GraphQL server answers a failed operation with status 200 and its errors. */
export function outcomeOf({ status, failure, responseBody }: LoggedRequest): Outcome {
  if (failure || (status ?? 0) >= 400 || /"errors":\s*\[/.test(responseBody?.() ?? '')) return 'failed';
  return status === undefined ? 'running' : 'answered';
}

/** A body for reading, the text of its operation by itself. One that was cut stays as it is. */
export function readBody(body = ''): { data: string; operation?: string } {
  try {
    const { query: operation, ...data } = JSON.parse(body);
    return { data: JSON.stringify(data, null, 2), operation };
  } catch {
    return { data: body };
  }
}
