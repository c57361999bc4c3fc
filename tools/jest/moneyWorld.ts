/**
 * For tests of money: a casino in this process that keeps its ledger in a file, and a network between it and the
 * application that can lose, delay and cut what the test tells it to. Needs fake timers.
 */
import { mkdtempSync, readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildSchema, type GraphQLSchema, graphql } from 'graphql';
import { contentResolvers } from '../../sandbox/content';
import { createContext } from '../../sandbox/context';
import { federatedResolvers } from '../../sandbox/federated';
import { keepWorlds } from '../../sandbox/keeping';
import type { CountryCode } from '../../sandbox/markets';
import { type Payment, readLedger, settleDeposit } from '../../sandbox/players/ledger';
import { signIn } from '../../sandbox/players/world';

/** What happens to a request: `lost` is carried out but its answer gets lost, `cut` never arrives. */
export type Fate = 'answered' | 'lost' | 'cut';

type Decide = (fate: Fate) => Promise<void>;

const schemaOf = (name: string): GraphQLSchema =>
  buildSchema(readFileSync(join(__dirname, `../../schema/${name}.schema.graphql`), 'utf8'));

const ENDPOINTS = {
  federated: { schema: schemaOf('federated'), rootValue: federatedResolvers },
  content: { schema: schemaOf('content'), rootValue: contentResolvers },
};

const file = join(mkdtempSync(join(tmpdir(), 'ledger-')), 'worlds');
let worlds = 0;

/** `waitsFor` names the operations that the test decides about; all others are answered at once. */
export function createMoneyWorld(country: CountryCode, waitsFor: readonly string[], situation = '') {
  worlds += 1;
  const client = `money-${worlds}`;
  let kept = keepWorlds(`${file}-${worlds}`);
  const waiting: Decide[] = [];
  let isOffline = false;

  const contextOf = (authorization?: string) =>
    createContext({
      url: `/graphql?client=${client}&country=${country}&situation=${situation}`,
      headers: { host: 'localhost:4000', authorization },
      socket: { destroy() {} },
    } as unknown as IncomingMessage);

  async function carryOut(url: string, { headers, body }: RequestInit): Promise<Response> {
    const { query, variables, operationName } = JSON.parse(String(body));
    const endpoint = ENDPOINTS[new URL(url).host.startsWith('api-v2.') ? 'federated' : 'content'];
    const { authorization, Authorization = authorization } = headers as Record<string, string>;
    const contextValue = contextOf(Authorization);
    const answer = await graphql({
      ...endpoint,
      source: query,
      variableValues: variables,
      operationName,
      contextValue,
    });
    kept.save();
    return new Response(JSON.stringify(answer), { headers: { 'content-type': 'application/json' } });
  }

  const lostConnection = () => new TypeError('Network request failed');

  globalThis.fetch = (async (url: string, init: RequestInit) => {
    if (isOffline) throw lostConnection();
    if (!init?.body) return new Response('', { status: 404 });
    const operation: string = JSON.parse(String(init.body)).operationName;
    if (!waitsFor.includes(operation)) return carryOut(url, init);
    return new Promise<Response>((resolve, reject) => {
      const decide = async (fate: Fate) => {
        const answer = fate === 'cut' ? undefined : await carryOut(url, init);
        if (answer && fate === 'answered') resolve(answer);
        else reject(lostConnection());
      };
      waiting.push(decide);
    });
  }) as typeof fetch;

  const payments = (): Payment[] => [...contextOf().world.payments.values()];

  const playerOf = (email: string) => {
    const found = contextOf().world.players.find(({ user }) => user.email === email);
    if (!found) throw new Error(`No player ${email}`);
    return found;
  };

  return {
    /** The casino's data of a player, to read and to change. */
    playerOf,
    signIn(player: string) {
      const { world, holds } = contextOf();
      return signIn(world, playerOf(player), holds);
    },
    /** How many requests are waiting for a decision. */
    countWaiting: () => waiting.length,
    /** Decides what happens to the oldest waiting request. */
    decide: async (fate: Fate) => waiting.shift()?.(fate),
    /** Closes the application: what it has sent arrives or not, and nobody gets the answers. */
    async closeApp(fate: Fate) {
      for (const decide of waiting.splice(0)) await decide(fate);
    },
    setOffline(next: boolean) {
      isOffline = next;
    },
    /** The server forgets everything but its ledger. */
    restartServer() {
      kept = keepWorlds(`${file}-${worlds}`);
    },
    /** The provider receives the money of the newest deposit, as on a phone or on its own page, or refuses it. */
    settleNewest(isRefused = false) {
      const newest = payments().at(-1);
      const context = contextOf();
      const holds = (situation: string) => isRefused && situation === 'deposit-fails';
      if (newest) settleDeposit(newest, { ...context, holds });
      kept.save();
    },
    ledger: () => readLedger(contextOf().world),
  };
}
