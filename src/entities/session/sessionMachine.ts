/**
 * The signed-in session and the refresh of its tokens as one pure function: state and event in, state and effects
 * out. Clocks, network and storage come in as events and go out as effects, which `useAuth` carries out.
 * A pair of tokens enters the state in `beginSession`, `restored` and `adopt` only. Keep it so: everything that waits
 * (a request, a late answer, a pause) is judged by the epoch and the pair that it began with.
 */

export type TokenPair = { accessToken: string; refreshToken: string };
export type RefreshTrigger = 'proactive' | 'reactive';

export type RefreshResult =
  { status: 'success' | 'skipped' | 'transient' } | { status: 'terminal'; reason: ForcedLogoutReason };

export type ForcedLogoutReason =
  | 'refresh_expired'
  | 'invalid_signature'
  | 'malformed_token'
  | 'missing_authorization'
  | 'session_revoked'
  | 'token_mismatch'
  | 'device_not_found'
  | 'invalid_parameters'
  | 'user_restricted'
  | 'unknown'
  | 'missing_access_token'
  | 'missing_refresh_token'
  | 'missing_device_id';

/**
 * Terminal: the server will never refresh these tokens. Transient: a later attempt may succeed. Delayed: it is time
 * for another attempt, but this one may still be answered.
 */
export type RefreshFailure =
  | { kind: 'terminal'; reason: ForcedLogoutReason }
  | { kind: 'transient'; retryAfterMs?: number }
  | { kind: 'delayed' | 'offline' };

/** One attempt to refresh, with the values that it sends. */
export type RefreshAttempt = TokenPair & { deviceId: string; epoch: number; retries: number };

type Refresh = {
  trigger: RefreshTrigger;
  attempt: RefreshAttempt;
  /**
   * The server has refused, which does not count while another attempt may still be answered: it takes each token once,
   * refuses every repeat, and answers the first one with new tokens.
   */
  refusal?: { reason: ForcedLogoutReason; cause: unknown };
};

export type SessionState = {
  isAuth: boolean;
  accessToken: string | undefined;
  refreshToken: string | undefined;
  /** The server's id for this stretch of play; not the epoch. */
  sessionId: string | undefined;
  /** Number of the session; rises at every sign-in, sign-out and expiry. */
  epoch: number;
  /** False until the stored pair has been read. */
  isTokenKnown: boolean;
  /** When the server gave the access token, on the monotonic clock; absent for a stored one. */
  adoptedAt: number | undefined;
  /** The player is signing out: the tokens are no longer refreshed. */
  isLogoutPending: boolean;
  refresh: Refresh | undefined;
  /** Attempts with the present tokens that may still be answered, also those of refreshes that were given up. */
  unanswered: readonly RefreshAttempt[];
  cooldownUntil: number;
  /** Consecutive refreshes that failed for now, those without a network not counted. */
  transientStreak: number;
};

/** `at`: now, on the monotonic clock. */
export type SessionEvent =
  | { type: 'signedIn'; pair: TokenPair; at: number }
  | { type: 'restored'; pair: TokenPair | undefined; epoch: number }
  | { type: 'signedOut' }
  | { type: 'logoutBegun' }
  | { type: 'refreshWanted'; trigger: RefreshTrigger; deviceId: string; at: number }
  | { type: 'refreshAnswered'; attempt: RefreshAttempt; pair: TokenPair; at: number }
  | { type: 'refreshFailed'; attempt: RefreshAttempt; failure: RefreshFailure; cause: unknown; at: number }
  | { type: 'pauseEnded'; attempt: RefreshAttempt };

export type SessionEffect =
  | { type: 'sendRefresh'; attempt: RefreshAttempt }
  | { type: 'pause'; ms: number; attempt: RefreshAttempt }
  /** All callers that wait for the refresh get the result. */
  | { type: 'endRefresh'; result: RefreshResult }
  | { type: 'expireSession'; reason: ForcedLogoutReason; trigger: RefreshTrigger; cause?: unknown }
  | { type: 'reportDeferral'; trigger: RefreshTrigger; cause: unknown; isLasting: boolean }
  /** Write the tokens of the state into the secure store. */
  | { type: 'storePair' }
  | { type: 'measureServerClock'; accessToken: string }
  | { type: 'noteLateAnswer' };

type Step = [SessionState, SessionEffect[]];

const RETRY_DELAYS_MS = [500, 1_500];
const DEFAULT_COOLDOWN_MS = 10_000;
const MAX_COOLDOWN_MS = 60_000;
const LASTING_STREAK = 3;

export const initialSession: SessionState = {
  isAuth: false,
  accessToken: undefined,
  refreshToken: undefined,
  sessionId: undefined,
  epoch: 0,
  isTokenKnown: false,
  adoptedAt: undefined,
  isLogoutPending: false,
  refresh: undefined,
  unanswered: [],
  cooldownUntil: 0,
  transientStreak: 0,
};

export function stepSession(state: SessionState, event: SessionEvent): Step {
  switch (event.type) {
    case 'signedIn':
      return beginSession(state, {
        ...event.pair,
        isAuth: true,
        sessionId: state.sessionId,
        adoptedAt: event.at,
      });

    case 'signedOut':
      return beginSession(state, {});

    case 'restored': {
      const isOvertaken = event.epoch !== state.epoch || state.isAuth;
      const restored = isOvertaken || !event.pair ? {} : { ...event.pair, isAuth: true };
      return [{ ...state, ...restored, isTokenKnown: true }, []];
    }

    case 'logoutBegun':
      return [{ ...state, isLogoutPending: true, refresh: undefined }, releaseWaiting(state)];

    case 'refreshWanted':
      return wantRefresh(state, event);

    case 'refreshAnswered':
      return isPresentPair(state, event.attempt) ? adopt(state, event) : [state, []];

    case 'refreshFailed':
      return state.unanswered.includes(event.attempt) ? failAttempt(state, event) : [state, []];

    case 'pauseEnded':
      return state.refresh?.attempt === event.attempt && !state.refresh.refusal
        ? send(state, state.refresh)
        : [state, []];
  }
}

/** Signed in or out: everything that began before is outdated. */
function beginSession(state: SessionState, session: Partial<SessionState>): Step {
  const effects: SessionEffect[] = [...releaseWaiting(state), { type: 'storePair' }];
  if (session.accessToken) effects.push({ type: 'measureServerClock', accessToken: session.accessToken });
  return [{ ...initialSession, isTokenKnown: true, epoch: state.epoch + 1, ...session }, effects];
}

function releaseWaiting(state: SessionState): SessionEffect[] {
  return state.refresh ? [{ type: 'endRefresh', result: { status: 'skipped' } }] : [];
}

function wantRefresh(state: SessionState, event: SessionEvent & { type: 'refreshWanted' }): Step {
  const { accessToken, refreshToken, epoch } = state;
  const { trigger, deviceId } = event;
  const expire = (reason: ForcedLogoutReason): Step => [state, [{ type: 'expireSession', reason, trigger }]];

  if (!state.isAuth || state.isLogoutPending)
    return [state, [{ type: 'endRefresh', result: { status: 'skipped' } }]];
  if (state.refresh) return [state, []];
  if (event.at < state.cooldownUntil)
    return [state, [{ type: 'endRefresh', result: { status: 'transient' } }]];
  if (!accessToken) return expire('missing_access_token');
  if (!refreshToken) return expire('missing_refresh_token');
  if (!deviceId) return expire('missing_device_id');

  return send(state, { trigger, attempt: { accessToken, refreshToken, deviceId, epoch, retries: 0 } });
}

function send(state: SessionState, refresh: Refresh): Step {
  const { attempt } = refresh;
  return [
    { ...state, refresh, unanswered: [...state.unanswered, attempt] },
    [{ type: 'sendRefresh', attempt }],
  ];
}

/** A late answer counts only if the tokens that it renews are still the present ones. */
function isPresentPair(state: SessionState, attempt: RefreshAttempt): boolean {
  return (
    state.epoch === attempt.epoch &&
    !state.isLogoutPending &&
    state.accessToken === attempt.accessToken &&
    state.refreshToken === attempt.refreshToken
  );
}

function adopt(state: SessionState, { attempt, pair, at }: SessionEvent & { type: 'refreshAnswered' }): Step {
  const effects: SessionEffect[] = [
    { type: 'measureServerClock', accessToken: pair.accessToken },
    { type: 'storePair' },
  ];
  if (state.refresh?.attempt !== attempt) effects.push({ type: 'noteLateAnswer' });
  if (state.refresh) effects.push({ type: 'endRefresh', result: { status: 'success' } });
  return [
    {
      ...state,
      ...pair,
      adoptedAt: at,
      refresh: undefined,
      unanswered: [],
      cooldownUntil: 0,
      transientStreak: 0,
    },
    effects,
  ];
}

/** A refusal counts once no attempt with these tokens can be answered any more. */
function failAttempt(before: SessionState, event: SessionEvent & { type: 'refreshFailed' }): Step {
  const { attempt, failure, cause } = event;
  const unanswered =
    failure.kind === 'delayed' ? before.unanswered : before.unanswered.filter((other) => other !== attempt);
  const state = { ...before, unanswered };
  const { refresh } = state;
  if (!refresh) return [state, []];

  const refusal = failure.kind === 'terminal' ? { reason: failure.reason, cause } : refresh.refusal;
  if (!refusal) return refresh.attempt === attempt ? failRefresh(state, refresh, event) : [state, []];
  if (unanswered.length > 0) return [{ ...state, refresh: { ...refresh, refusal } }, []];
  return [
    { ...state, refresh: undefined },
    [{ type: 'expireSession', trigger: refresh.trigger, ...refusal }],
  ];
}

/** Nothing is decided: try again soon, or give up for a while. */
function failRefresh(
  state: SessionState,
  { trigger, attempt }: Refresh,
  { failure, cause, at }: SessionEvent & { type: 'refreshFailed' },
): Step {
  const isOffline = failure.kind === 'offline';
  const retryAfterMs = failure.kind === 'transient' ? failure.retryAfterMs : undefined;
  const pauseMs = RETRY_DELAYS_MS[attempt.retries];
  if (!isOffline && retryAfterMs === undefined && pauseMs !== undefined) {
    const next = { ...attempt, retries: attempt.retries + 1 };
    return [
      { ...state, refresh: { trigger, attempt: next } },
      [{ type: 'pause', ms: pauseMs, attempt: next }],
    ];
  }

  const transientStreak = isOffline ? state.transientStreak : state.transientStreak + 1;
  const isLasting = !isOffline && transientStreak === LASTING_STREAK;
  const cooldownUntil = at + Math.min(retryAfterMs ?? DEFAULT_COOLDOWN_MS, MAX_COOLDOWN_MS);
  return [
    { ...state, refresh: undefined, cooldownUntil, transientStreak },
    [
      { type: 'reportDeferral', trigger, cause, isLasting },
      { type: 'endRefresh', result: { status: 'transient' } },
    ],
  ];
}
