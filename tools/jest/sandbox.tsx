import { request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GetAppConfigDocument } from '@/entities/app-config';
import { useAuth } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import { RecaptchaProvider } from '@/shared/api/verification/recaptcha';
import { clientOf } from '../../sandbox/context';
import { readLedger } from '../../sandbox/players/ledger';
import { createSandbox } from '../../sandbox/server';
import { readSituations } from '../../sandbox/situations';

type Answers = Record<string, object>;
type Sent = { operation: string; variables: Record<string, unknown> };

/**
 * Makes the sandbox the server of a test file: requests go through the application's whole request chain and get the
 * same answers as in the browser. Each test has its own players and data.
 */
export function serveFromSandbox() {
  let server: Server;
  let test = 0;
  let answers: Answers = {};
  const sent: Sent[] = [];
  const client = () => `unit-${process.pid}-${test}`;
  let country = 'IN';

  beforeAll((done) => {
    jest.spyOn(console, 'log').mockImplementation();
    server = createSandbox().listen(0, done);
  });
  afterAll((done) => void server.close(done));

  beforeEach(() => {
    test += 1;
    country = 'IN';
    sent.length = 0;
    answers = {};
    globalThis.fetch = serve as typeof fetch;
  });

  const post = (
    path: string,
    query: Record<string, string>,
    headers?: Record<string, string>,
    body?: unknown,
  ) => {
    const { port } = server.address() as AddressInfo;
    const asked = new URLSearchParams({ client: client(), country, ...query });
    return new Promise<Response>((resolve, reject) => {
      request({ port, path: `/${path}?${asked}`, method: 'POST', headers }, (response) => {
        text(response).then((answered) => resolve(json(answered, response.statusCode)), reject);
      })
        .on('error', reject)
        .end(body);
    });
  };

  const serve = async (url: string, { headers, body }: RequestInit = {}) => {
    // Pictures don't matter in these tests.
    if (!body) return new Response('<svg/>');
    const { operationName, variables } = JSON.parse(String(body));
    sent.push({ operation: operationName, variables });
    const answer = await answers[operationName];
    if (answer instanceof Error) throw answer;
    if (answer) return json(JSON.stringify(answer));
    const endpoint = new URL(url).host.startsWith('api-v2.') ? 'v2/graphql' : 'graphql';
    return post(endpoint, {}, headers as Record<string, string>, body);
  };

  return {
    /** The variables of each request of an operation. */
    sentOf: (operation: string) =>
      sent.filter((request) => request.operation === operation).map(({ variables }) => variables),
    setCountry(code: string) {
      country = code;
    },
    /** Every deposit and withdrawal that the server knows of. */
    ledger: () => [...clientOf(client()).worlds.values()].flatMap(readLedger),
    setSituation(names: string) {
      clientOf(client()).situations = readSituations(names);
    },
    /** Signs a demo player in without the form. */
    async signIn(player = 'player@demo.test') {
      const { accessToken, refreshToken } = await (await post('session', { player })).json();
      await useAuth.getState().setTokenAfterAuth(accessToken, refreshToken);
    },
    /** The balance of a demo player. */
    balanceOf: (email: string) =>
      [...clientOf(client()).worlds.values()]
        .flatMap(({ players }) => players)
        .find(({ user }) => user.email === email)?.user.balance.amount,
    /** Plays a round in an open game, as its page does when the button is pressed. */
    playRound: (page: { html: string } | { uri: string }) =>
      act(async () => {
        const open = async ({ pathname, search }: URL) =>
          (await post(pathname.slice(1), Object.fromEntries(new URLSearchParams(search)))).text();
        const markup = 'html' in page ? page.html : await open(new URL(page.uri));
        const [, address = ''] = /"roundUrl":"([^"]+)"/.exec(markup) ?? [];
        const query = Object.fromEntries(new URL(address).searchParams);
        const answer = await post('round', query, {}, JSON.stringify({ bet: 100, symbols: 7 }));
        return (await answer.json()) as { error?: string; win?: number };
      }),
    /**
     * Replaces the sandbox's answers by operation from now on. An error is a lost connection, a promise a delayed
     * answer.
     */
    answer(next: Answers) {
      answers = next;
    },
  };
}

const json = (body: string, status = 200) =>
  new Response(body, { status, headers: { 'content-type': 'application/json' } });

/** Runs a hook once the market's configuration has loaded, and returns a function that reads its result. */
export async function startHook<T>(hook: () => T): Promise<() => T> {
  await apolloClient.query({ query: GetAppConfigDocument });
  const { result } = renderHook(hook, { wrapper: ServerProviders });
  return () => result.current;
}

/** The providers above every screen that send requests. */
export const ServerProviders = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={apolloClient}>
    <RecaptchaProvider
      config={{ enabled: false, siteKey: null, appCheckMode: 'off' }}
      loadConfig={async () => undefined}
      baseUrl=""
    >
      {children}
    </RecaptchaProvider>
  </ApolloProvider>
);
