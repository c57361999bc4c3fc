import type { LoggedRequest } from './requestLog';

const pairs = (headers: Record<string, string> = {}) =>
  Object.entries(headers).map(([name, value]) => ({ name, value }));

/** The log in the format of browsers' network panels (HAR 1.2). */
export function toHttpArchive(requests: readonly LoggedRequest[], version: string): string {
  const entries = requests.map((request) => {
    const { duration = 0, responseHeaders, failure = '' } = request;
    const responseBody = request.responseBody?.() ?? '';
    const mimeType = responseHeaders?.['content-type'] ?? '';
    return {
      startedDateTime: new Date(request.startedAt).toISOString(),
      time: duration,
      request: {
        method: request.method,
        url: request.url,
        httpVersion: '',
        cookies: [],
        headers: pairs(request.requestHeaders),
        queryString: [],
        postData: { mimeType: request.requestHeaders['content-type'] ?? '', text: request.requestBody },
        headersSize: -1,
        bodySize: -1,
      },
      response: {
        status: request.status ?? 0,
        statusText: failure,
        httpVersion: '',
        cookies: [],
        headers: pairs(responseHeaders),
        content: { size: responseBody.length, mimeType, text: responseBody },
        redirectURL: '',
        headersSize: -1,
        bodySize: -1,
      },
      cache: {},
      timings: { send: 0, wait: duration, receive: 0 },
    };
  });
  return JSON.stringify({ log: { version: '1.2', creator: { name: 'mobile', version }, entries } });
}
