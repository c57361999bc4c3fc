/**
 * What the request chain needs to know of the player's session. The session sends its own requests through
 * the same chain, so it cannot be imported here: it registers itself when it loads.
 */
export type SessionPort = {
  /** Number of the present session; rises at sign-in, logout and expiry. */
  epoch(): number;
  /**
   * The token for a request that is about to leave, refreshed first when it is about to expire; absent when
   * signed out and for "RefreshToken". Fails with `SessionExpiredError` when the refresh ended for good.
   */
  getRequestAccessToken(operationName: string): Promise<string | undefined>;
  /**
   * After a refreshable error key, with the token that the failed request carried: true when the request may
   * be sent again. Never fails.
   */
  recoverFromAuthError(authToken: string | undefined): Promise<boolean>;
  /**
   * The server revoked the session. `epoch` is that of the request, so that a late answer to an earlier session
   * does not sign out the player who has just signed in. Never fails.
   */
  forceLogoutOnSessionRevoked(errors: readonly unknown[], epoch: number): Promise<void>;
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
