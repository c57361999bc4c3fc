import type { PhoneParts } from '../phone';

type Request = {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string };
  responseType: string;
};
type Blob = { blobId: string; offset: number; size: number };

/** Requests go to the sandbox, as NetworkingModule.kt and RCTNetworking.mm send them. */
export function network({ system, engine, radio, emit, client }: PhoneParts) {
  const running = new Map<number, AbortController>();
  const blobs = new Map<string, Buffer>();
  let lastId = 0;

  const encode = (id: number, bytes: Buffer, responseType: string) => {
    if (responseType !== 'blob') return bytes.toString('utf8');
    const blobId = `blob-${id}`;
    blobs.set(blobId, bytes);
    return { blobId, offset: 0, size: bytes.length };
  };

  async function send(id: number, { method, url, headers, data, responseType }: Request) {
    const abort = new AbortController();
    running.set(id, abort);
    try {
      if (!radio.isOn) throw new Error('no network');
      const request = { method, headers, body: data?.string, signal: abort.signal };
      const response = await askSandbox(url, client, request);
      const bytes = Buffer.from(await response.arrayBuffer());
      emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
      emit('didReceiveNetworkData', [id, encode(id, bytes, responseType)]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  /** The application knows its request only after the call, so the answer must come later. */
  const begin = (id: number, request: Request) => engine.later(() => send(id, request));

  return {
    Networking: {
      sendRequest:
        system === 'ios'
          ? (request: Request, tellId: (id: number) => void) => {
              const id = ++lastId;
              tellId(id);
              begin(id, request);
            }
          : (
              method: string,
              url: string,
              id: number,
              headers: [string, string][],
              data: Request['data'],
              responseType: string,
            ) => void begin(id, { method, url, headers: Object.fromEntries(headers), data, responseType }),
      abortRequest: (id: number) => running.get(id)?.abort(),
    },
    FileReaderModule: {
      readAsText: async ({ blobId, offset, size }: Blob) =>
        blobs
          .get(blobId)
          ?.subarray(offset, offset + size)
          .toString('utf8'),
    },
  };
}

/** Node does not find hosts below localhost; the sandbox answers for the second endpoint's host below /v2 as well. */
export function askSandbox(address: string, client: string, request: RequestInit = {}): Promise<Response> {
  const url = new URL(address);
  if (!/(^|\.)localhost$/.test(url.hostname)) throw new Error(`no way to ${url.host}`);
  if (url.hostname === 'api-v2.localhost') url.pathname = `/v2${url.pathname}`;
  url.protocol = 'http';
  url.hostname = 'localhost';
  url.searchParams.set('client', client);
  return fetch(url, { ...request, headers: { 'x-forwarded-proto': 'https', ...request.headers } });
}
