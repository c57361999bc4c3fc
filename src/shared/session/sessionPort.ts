import type { GraphQLFormattedError } from 'graphql';

/**
 * What the request chain needs to know of the player's session. The session sends its own requests through the same
 * chain, so it cannot be imported here: it registers itself when it loads.
 *
 * A request belongs to the session in which it entered the chain. The chain reads `epoch()` once at that moment,
 * keeps it in the request's context and passes it to every later call, also when the request is repeated. So one
 * player's request never leaves with another player's token.
 */
export type SessionPort = {
  /** Number of the present session; rises at sign-in, logout and expiry. */
  epoch(): number;
  /**
   * The token for a request that is about to leave, refreshed first when it is about to expire. Undefined when signed
   * out, when the request's session has ended, and for "RefreshToken". Rejects with `SessionExpiredError` when the
   * refresh failed for good.
   */
  getRequestAccessToken(operationName: string, epoch: number): Promise<string | undefined>;
  /**
   * Called after a refreshable error key, with the token of the failed request. True when the request may be
   * repeated. Never fails.
   */
  recoverFromAuthError(authToken: string | undefined, epoch: number): Promise<boolean>;
  /**
   * The server has revoked the request's session. A late answer to an earlier session does not sign out the player
   * who has just signed in. Never fails.
   */
  forceLogoutOnSessionRevoked(errors: readonly GraphQLFormattedError[], epoch: number): Promise<void>;
};

const signedOut: SessionPort = {
  epoch: () => 0,
  getRequestAccessToken: async () => undefined,
  recoverFromAuthError: async () => false,
  forceLogoutOnSessionRevoked: async () => {},
};

let port = signedOut;

export function registerSession(session: SessionPort): void {
  port = session;
}

/** The registered session; a signed-out one until then. */
export function session(): SessionPort {
  return port;
}
