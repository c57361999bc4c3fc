import type { GraphQLFormattedError } from 'graphql';

/**
 * What the request chain needs to know of the player's session. The session sends its own requests through
 * the same chain, so it cannot be imported here: it registers itself when it loads.
 *
 * A request belongs to the session in which it entered the chain: the chain notes `epoch()` once, at that moment,
 * keeps the number in the request's context and hands it to every later question, also when the request is sent
 * again. This is what keeps one player's request from leaving with another player's token.
 */
export type SessionPort = {
  /** Number of the present session; rises at sign-in, logout and expiry. */
  epoch(): number;
  /**
   * The token for a request that is about to leave, refreshed first when it is about to expire; absent when
   * signed out, when the request's session has ended meanwhile, and for "RefreshToken". Fails with
   * `SessionExpiredError` when the refresh ended for good.
   */
  getRequestAccessToken(operationName: string, epoch: number): Promise<string | undefined>;
  /**
   * After a refreshable error key, with the token that the failed request carried: true when the request may
   * be sent again. Never fails.
   */
  recoverFromAuthError(authToken: string | undefined, epoch: number): Promise<boolean>;
  /**
   * The server revoked the session of the request; a late answer to an earlier session does not sign out the
   * player who has just signed in. Never fails.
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

/** The registered session; signed out as long as there is none. */
export function session(): SessionPort {
  return port;
}
