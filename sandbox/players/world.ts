import { randomUUID } from 'node:crypto';
import { failure, serverFailure } from '../errors';
import type { Market } from '../markets';
import type { Situation } from '../situations';
import type { Payment } from './ledger';
import { createDemoPlayers, type Player } from './player';
import { type Claims, readToken, signToken } from './tokens';

type Session = { playerId: number; generation: number; revoked: boolean };

/** Everything that a client's players did. Each client and country has its own. */
export type World = {
  market: Market;
  players: Player[];
  sessions: Map<string, Session>;
  /** When codes were asked for, by contact. */
  codeRequests: Map<string, number[]>;
  /** The cashier's ledger, by the payment's id. */
  payments: Map<string, Payment>;
  /** Who plays in an open game page. */
  seats: Map<string, Player>;
  /** The ids under which phones have registered. */
  devices: Set<string>;
};

export const createWorld = (market: Market): World => ({
  market,
  players: createDemoPlayers(market),
  sessions: new Map(),
  codeRequests: new Map(),
  payments: new Map(),
  seats: new Map(),
  devices: new Set(),
});

const ACCESS_SECONDS = 15 * 60;
const REFRESH_SECONDS = 30 * 24 * 3600;

function issuePair(sessionId: string, { playerId, generation }: Session, accessSeconds: number) {
  const iat = Math.floor(Date.now() / 1000);
  const claims = { playerId, sessionId, generation, iat };
  return {
    accessToken: signToken({ ...claims, kind: 'access', exp: iat + accessSeconds }),
    refreshToken: signToken({ ...claims, kind: 'refresh', exp: iat + REFRESH_SECONDS }),
  };
}

type Holds = (situation: Situation) => boolean;
const accessSeconds = (holds: Holds) => (holds('short-token') ? 60 : ACCESS_SECONDS);

export function signIn(world: World, player: Player, holds: Holds) {
  const sessionId = randomUUID();
  const session = { playerId: player.user.id, generation: 0, revoked: false };
  world.sessions.set(sessionId, session);
  return issuePair(sessionId, session, accessSeconds(holds));
}

/** The session of a token. Sessions from before a restart of the sandbox are restored. */
function sessionOf(world: World, { sessionId, playerId, generation }: Claims): Session {
  const known = world.sessions.get(sessionId);
  if (known) return known;
  const exists = world.players.some(({ user }) => user.id === playerId);
  const session = { playerId, generation, revoked: !exists };
  world.sessions.set(sessionId, session);
  return session;
}

/** The player behind an access token, or the failure that the server answers with. */
export function authenticate(
  world: World,
  token: string,
  holds: Holds,
): { player: Player; sessionId: string } {
  const claims = readToken(token);
  if (claims === 'forged') throw failure('common.errors.access_token_with_wrong_secret');
  if (claims?.kind !== 'access') throw failure('common.errors.access_token_not_valid');
  const session = sessionOf(world, claims);
  const player = world.players.find(({ user }) => user.id === session.playerId);
  if (holds('revoked-session') || session.revoked || !player) throw failure('common.errors.session_revoked');
  const expired = claims.exp * 1000 <= Date.now() || (holds('expired-token') && claims.generation === 0);
  if (expired) throw failure('common.errors.access_token_expired');
  return { player, sessionId: claims.sessionId };
}

/** Trades a refresh token for a new pair; each can be traded once. */
export function refreshPair(
  world: World,
  accessToken: string | undefined,
  refreshToken: string,
  holds: Holds,
) {
  if (holds('refresh-refused')) throw failure('pam.errors.invalid_token');
  if (holds('refresh-down')) throw serverFailure();
  if (holds('refresh-wait')) throw serverFailure(5);
  if (!accessToken) throw failure('common.errors.access_token_not_found');
  const claims = readToken(refreshToken);
  if (!claims || claims === 'forged' || claims.kind !== 'refresh') throw failure('pam.errors.invalid_token');
  const session = sessionOf(world, claims);
  if (session.revoked) throw failure('common.errors.session_revoked');
  if (claims.generation !== session.generation || claims.exp * 1000 <= Date.now()) {
    throw failure('pam.errors.invalid_token');
  }
  session.generation += 1;
  return issuePair(claims.sessionId, session, accessSeconds(holds));
}

export function revokeSession(world: World, accessToken: string) {
  const claims = readToken(accessToken);
  if (claims && claims !== 'forged') sessionOf(world, claims).revoked = true;
}
