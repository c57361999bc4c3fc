// The application's own HTTP requests, for finding faults on a real device.
// - The player's data is masked, and nothing is written to the device until the log is shared.
// - The log must cost a cheap phone next to nothing: bodies are cut, and answers are masked when somebody opens the
// log.

import { files } from '@/shared/platform/files';
import { createPlayerStore, followSession } from '@/shared/session';
import { maskAddress, maskBody, maskHeaders } from './mask';

export const LOG_FILE = 'network-log.har';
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
  readonly responseBody?: () => string;
  /** Why no answer came. */
  readonly failure?: string;
};

/** The newest request comes first. */
export const useRequestLog = createPlayerStore<{ requests: readonly LoggedRequest[] }>(() => ({
  requests: [],
}));

const keep = (body: string) => body.slice(0, KEPT_CHARACTERS);

function maskLater(body: string): () => string {
  let text = keep(body);
  let isMasked = false;
  return () => {
    if (!isMasked) text = maskBody(text);
    isMasked = true;
    return text;
  };
}

const complete = (id: number, outcome: Partial<LoggedRequest>) =>
  useRequestLog.setState(({ requests }) => ({
    requests: requests.map((request) => (request.id === id ? { ...request, ...outcome } : request)),
  }));

let lastId = 0;

export function startRequestLog(): void {
  // The application may have been closed while its player shared the log.
  followSession({ onEnded: () => void files.remove(LOG_FILE) });
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    lastId += 1;
    const id = lastId;
    const startedAt = Date.now();
    const request: LoggedRequest = {
      id,
      method: init?.method ?? (input instanceof Request ? input.method : 'GET'),
      url: maskAddress(input instanceof Request ? input.url : String(input)),
      startedAt,
      requestHeaders: maskHeaders(new Headers(init?.headers)),
      requestBody: typeof init?.body === 'string' ? maskBody(keep(init.body)) : '',
    };
    useRequestLog.setState(({ requests }) => ({ requests: [request, ...requests].slice(0, KEPT_REQUESTS) }));
    try {
      const response = await send(input, init);
      complete(id, {
        duration: Date.now() - startedAt,
        status: response.status,
        responseHeaders: maskHeaders(response.headers),
      });
      noteBody(response, (body) => complete(id, { responseBody: maskLater(body) }));
      return response;
    } catch (error) {
      complete(id, { duration: Date.now() - startedAt, failure: String(error) });
      throw error;
    }
  };
}

/** Wraps the methods that read the body: a cloned response would be read and decoded a second time. */
function noteBody(response: Response, note: (text: string) => void): void {
  const readText = response.text.bind(response);
  response.text = async () => {
    const text = await readText();
    note(text);
    return text;
  };
  response.json = async () => JSON.parse(await response.text());
}
