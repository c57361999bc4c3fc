// The application's own HTTP requests, for whoever looks into a fault on a real device.
// - Secrets are masked before anything is kept, and nothing is written to the device.
// - Bodies are cut: the log must cost a cheap phone next to nothing.

import { createPlayerStore } from '@/shared/session';
import { maskHeaders, maskText } from './mask';

const KEPT_REQUESTS = 200;
const KEPT_CHARACTERS = 20_000;

export type LoggedRequest = {
  readonly id: number;
  readonly method: string;
  readonly url: string;
  /** Milliseconds since the epoch. */
  readonly startedAt: number;
  readonly requestHeaders: Record<string, string>;
  readonly requestBody: string;
  /** All of these are missing while the request runs. */
  readonly duration?: number;
  readonly status?: number;
  readonly responseHeaders?: Record<string, string>;
  readonly responseBody?: string;
  /** Why no answer came. */
  readonly failure?: string;
};

/** The newest request comes first. */
export const useRequestLog = createPlayerStore<{ requests: readonly LoggedRequest[] }>(() => ({
  requests: [],
}));

const keep = (text: string) => maskText(text.slice(0, KEPT_CHARACTERS));

const complete = (id: number, outcome: Partial<LoggedRequest>) =>
  useRequestLog.setState(({ requests }) => ({
    requests: requests.map((request) => (request.id === id ? { ...request, ...outcome } : request)),
  }));

let lastId = 0;

export function startRequestLog(): void {
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    lastId += 1;
    const id = lastId;
    const startedAt = Date.now();
    const request: LoggedRequest = {
      id,
      method: init?.method ?? (input instanceof Request ? input.method : 'GET'),
      url: keep(input instanceof Request ? input.url : String(input)),
      startedAt,
      requestHeaders: maskHeaders(new Headers(init?.headers)),
      requestBody: typeof init?.body === 'string' ? keep(init.body) : '',
    };
    useRequestLog.setState(({ requests }) => ({ requests: [request, ...requests].slice(0, KEPT_REQUESTS) }));
    try {
      const response = await send(input, init);
      complete(id, {
        duration: Date.now() - startedAt,
        status: response.status,
        responseHeaders: maskHeaders(response.headers),
      });
      noteBody(response, (responseBody) => complete(id, { responseBody }));
      return response;
    } catch (error) {
      complete(id, { duration: Date.now() - startedAt, failure: String(error) });
      throw error;
    }
  };
}

/** Listens to whoever reads the text: a copy of the response would be read and decoded a second time. */
function noteBody(response: Response, note: (text: string) => void): void {
  const readText = response.text.bind(response);
  response.text = async () => {
    const text = await readText();
    note(keep(text));
    return text;
  };
  response.json = async () => JSON.parse(await response.text());
}
