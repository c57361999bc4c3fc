import { get, type IncomingMessage } from 'node:http';
import { text } from 'node:stream/consumers';
import { OTA_PUBLIC_KEY } from '../../sandbox/pages/downloads';
import { isListening, start, waitForPort } from './processes';

/** Development: the sandbox and the application's development server, each on its own port. */
export const SANDBOX_PORT = Number(process.env.SANDBOX_PORT ?? 4000);
export const APP_PORT = Number(process.env.APP_PORT ?? 8081);

/** Selects a world of the sandbox: see sandbox/README.md. */
export type World = { client?: string; brand?: string; country?: string };

/** The settings with which a page of the application finds the sandbox. */
export function sandboxSettings(world: World = {}): Record<string, string> {
  const query = new URLSearchParams(Object.entries(world).filter((entry) => entry[1]));
  const endpoint = (host: string) => `http://${host}.localhost:${SANDBOX_PORT}/graphql?${query}`;
  return {
    SANDBOX_PORT: String(SANDBOX_PORT),
    APOLLO_URL: endpoint('api'),
    FEDERATED_APOLLO_URL: endpoint('api-v2'),
    OTA_PUBLIC_KEY,
  };
}

/** Signs a demo player in without the form. */
export async function openSession(client: string, player: string): Promise<Session> {
  const query = new URLSearchParams({ client, player });
  const answer = await fetch(`http://localhost:${SANDBOX_PORT}/session?${query}`, { method: 'POST' });
  if (!answer.ok)
    throw new Error(`the sandbox did not sign ${player} in: ${answer.status} ${await answer.text()}`);
  return answer.json() as Promise<Session>;
}

export type Session = { accessToken: string; refreshToken: string; deviceId: string };

export async function setSituation(client: string, situation: string): Promise<void> {
  const query = new URLSearchParams({ client, set: situation });
  const answer = await fetch(`http://localhost:${SANDBOX_PORT}/situations?${query}`, { method: 'POST' });
  if (!answer.ok) throw new Error(`the sandbox knows no situation "${situation}": ${await answer.text()}`);
}

type Output = (text: string) => void;

export async function startSandbox(onOutput: Output = () => {}): Promise<void> {
  if (await isListening(SANDBOX_PORT))
    throw new Error(`port ${SANDBOX_PORT} is taken: stop what listens there or set SANDBOX_PORT`);
  const server = start('npx', ['tsx', 'watch', '--clear-screen=false', 'sandbox/index.ts'], {
    env: { SANDBOX_PORT: String(SANDBOX_PORT) },
    onOutput,
  });
  await waitForPort(SANDBOX_PORT, server);
}

export async function startMetro(onOutput: Output = () => {}): Promise<void> {
  if (await isListening(APP_PORT))
    throw new Error(`port ${APP_PORT} is taken: stop what listens there or set APP_PORT`);
  const server = start('npx', ['expo', 'start', '--localhost', '--port', String(APP_PORT)], {
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' },
    onOutput,
  });
  await waitForPort(APP_PORT, server);
  await buildBundle(`http://localhost:${APP_PORT}`);
}

/** Requests the page's script before the page is opened, which would stay empty while it is built. */
async function buildBundle(origin: string): Promise<void> {
  const script = (await read(new URL(origin))).match(/<script src="([^"]+)"/)?.[1];
  if (script) await read(new URL(script, origin));
}

/** `fetch` times out after five minutes, which is too short for the first bundle on a slow machine. */
async function read(url: URL): Promise<string> {
  const answer = await new Promise<IncomingMessage>((resolve, reject) => {
    get(url, resolve).once('error', reject);
  });
  return text(answer);
}
