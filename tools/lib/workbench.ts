import { isListening, start, waitForPort } from './processes';

/** The workbench: the sandbox and the application's development server, each on a port of its own. */
export const SANDBOX_PORT = Number(process.env.SANDBOX_PORT ?? 4000);
export const APP_PORT = Number(process.env.APP_PORT ?? 8081);

/** What a page of the application needs to find the sandbox, whatever its port. */
export const sandboxSettings = {
  APOLLO_URL: `http://api.localhost:${SANDBOX_PORT}/graphql`,
  FEDERATED_APOLLO_URL: `http://api-v2.localhost:${SANDBOX_PORT}/graphql`,
  ARDENTIX_IFRAME_HOST: `http://sportsbook.localhost:${SANDBOX_PORT}`,
};

type Output = (text: string) => void;

export async function startSandbox(onOutput: Output = () => {}): Promise<void> {
  if (await isListening(SANDBOX_PORT))
    throw new Error(`port ${SANDBOX_PORT} is taken: stop what listens there or set SANDBOX_PORT`);
  const server = start('npx', ['tsx', 'sandbox/index.ts'], {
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
}
