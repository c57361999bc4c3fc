import type { IncomingMessage } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import builds from '../src/shared/config/builds.json';
import { failure } from './errors';
import { type CountryCode, isCountryCode, MARKETS, type Market } from './markets';
import type { Player } from './players/player';
import { authenticate, createWorld, type World } from './players/world';
import { type OperationSituation, readSituations, type Situation, situationOf } from './situations';

export const BRANDS = ['orvane', 'tamsic', 'rumbo88', 'quenza', 'draxa'] as const;
export type Brand = (typeof BRANDS)[number];
export const BRAND_NAMES: Record<Brand, string> = {
  orvane: 'Orvane',
  tamsic: 'Tamsic',
  rumbo88: 'Rumbo88',
  quenza: 'Quenza',
  draxa: 'Draxa',
};
const toBrand = (text: string | null | undefined): Brand | undefined =>
  BRANDS.find((brand) => brand === text);

/** One client (a browser, a phone, a test) with its situations and one world for each country that it asked from. */
export type Client = {
  situations: string[];
  worlds: Map<CountryCode, World>;
  /** The sections of the home, once somebody has edited them. */
  home?: ({ type: string } & object)[];
};
export const clients = new Map<string, Client>();

export function clientOf(name: string): Client {
  const client = clients.get(name) ?? { situations: [], worlds: new Map() };
  clients.set(name, client);
  return client;
}

/** The build that the application was started as: `BUILD`, `THEME` and the sandbox's own two settings. */
function defaults(env = process.env): { brand: Brand; country: CountryCode } {
  const build = Object.entries(builds).find(([name]) => name === (env.BUILD || 'development'))?.[1];
  const country = env.SANDBOX_COUNTRY || build?.country;
  return {
    brand: toBrand(env.SANDBOX_BRAND || env.THEME || build?.theme) ?? 'orvane',
    country: isCountryCode(country) ? country : 'IN',
  };
}

export type Context = {
  brand: Brand;
  market: Market;
  client: Client;
  world: World;
  holds(situation: Situation): boolean;
  /** What happens to one operation alone. */
  on(situation: OperationSituation, operation?: string | null): ReturnType<typeof situationOf>;
  /** Breaks the connection: no answer arrives. */
  cut(): void;
  /** Waits until later requests have been answered. */
  lastFirst(): Promise<void>;
  /** Address of a picture or another thing that is the same for everybody. */
  address(path: string): string;
  /** Address of a page that knows who opened it. `host` names one of the other sites that the casino works with. */
  page(
    path: string,
    query?: Record<string, string>,
    host?: 'games' | 'sportsbook' | 'pay' | 'verify',
  ): string;
  accessToken: string | undefined;
  /** The request carries a device attestation. */
  attested: boolean;
  /** The player who sent the request; undefined for a visitor. Throws when the server does not accept the token. */
  visitor(): Player | undefined;
  /** The player who sent the request; throws for a visitor. */
  player(): Player;
};

const GATHER_MS = 400;
const waiting = new Map<string, (() => void)[]>();

/** Holds back a client's answers for a moment, then sends the last one first. */
function lastFirst(client: string): Promise<void> {
  return new Promise((answer) => {
    const answers = waiting.get(client);
    if (answers) return answers.push(answer);
    waiting.set(client, [answer]);
    setTimeout(async () => {
      const gathered = waiting.get(client) ?? [];
      waiting.delete(client);
      for (const next of gathered.reverse()) {
        next();
        await wait(50);
      }
    }, GATHER_MS);
  });
}

/** Reads who asks from the query of the address and the headers. */
export function createContext(request: IncomingMessage): Context {
  const host = request.headers.host ?? 'localhost';
  const site = host.replace(/^(api|api-v2|games|sportsbook|pay|verify)\./, '');
  const query = new URL(request.url ?? '/', `http://${host}`).searchParams;

  const name = query.get('client') ?? '';
  const fallback = defaults();
  const brand = toBrand(query.get('brand')) ?? fallback.brand;
  const asked = query.get('country');
  const country = isCountryCode(asked) ? asked : fallback.country;

  const client = clientOf(name);
  const world = client.worlds.get(country) ?? createWorld(MARKETS[country]);
  client.worlds.set(country, world);

  const situation = query.get('situation') ?? '';
  const situations = readSituations(situation);
  const holds = (situation: Situation) =>
    situations.includes(situation) || client.situations.includes(situation);

  const accessToken = request.headers.authorization?.replace(/^Bearer /, '') || undefined;
  const visitor = () => (accessToken ? authenticate(world, accessToken, holds).player : undefined);

  return {
    brand,
    market: holds('russian') ? { ...world.market, language: 'ru' } : world.market,
    client,
    world,
    holds,
    on: (situation, operation) =>
      situationOf([...situations, ...client.situations], situation, operation ?? ''),
    cut: () => void request.socket.destroy(),
    lastFirst: () => lastFirst(name),
    // A phone takes downloads over https only.
    address: (path) => `${request.headers['x-forwarded-proto'] ?? 'http'}://${site}${path}`,
    page: (path, more = {}, subdomain) => {
      // Only names under "localhost" reach this machine; a phone keeps to the one host that it knows.
      const pageHost = subdomain && /^localhost(:|$)/.test(site) ? `${subdomain}.${site}` : site;
      return `http://${pageHost}${path}?${new URLSearchParams({ client: name, brand, country, situation, ...more })}`;
    },
    accessToken,
    attested: !!request.headers['x-firebase-appcheck'],
    visitor,
    player: () => {
      const player = visitor();
      if (!player) throw failure('common.errors.access_token_not_found');
      return player;
    },
  };
}
