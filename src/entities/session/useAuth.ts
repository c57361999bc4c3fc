/**
 * The auth store: holds the state of `sessionMachine` and runs its effects. Read it with a selector, or with
 * `getState()` outside components. Only `dispatch` changes the session; tests may use `setState` to start signed in.
 */

import { useDeviceId } from '@/entities/device';
import { GetPopUpConfigurationDocument } from '@/entities/popups';
import { clearAppMetricaIdentity } from '@/shared/analytics';
import { apolloClient, renewQueries } from '@/shared/api';
import { askAgain } from '@/shared/lib/askAgain';
import { errorReporting } from '@/shared/platform/errorReporting';
import { storage } from '@/shared/platform/storage';
import { createAppStore, tellFollowers } from '@/shared/session';
import { measureServerClock, monotonicNow } from './accessTokenClock';
import { waitForAppActive } from './appState';
import { forgetPlayer } from './forgetPlayer';
import { reportDeferral, reportForcedLogout } from './refreshFailure';
import { cancelRegistrationRedirect } from './registrationRedirect';
import { sendRefresh } from './sendRefresh';
import {
  initialSession,
  type RefreshResult,
  type RefreshTrigger,
  type SessionEffect,
  type SessionEvent,
  type SessionState,
  stepSession,
  type TokenPair,
} from './sessionMachine';
import { readTokenPair, syncTokenPair } from './tokenStorage';

type AuthState = SessionState & {
  /** True once it is known whether a player is signed in. */
  ready: boolean;
  /** Restores the stored session; true when a player is signed in by it. Rejects when the secure store fails. */
  loadToken(): Promise<boolean>;
  /** Starts a session with the tokens of a sign-in or registration. A running one is ended first. */
  setTokenAfterAuth(accessToken: string, refreshToken: string): Promise<void>;
  /** Signs out on this device. The state changes synchronously, before the first `await`. */
  logout(): Promise<void>;
  /** The same when the session ends without the player: its refresh failed for good, or its tokens are lost. */
  expireSession(): Promise<void>;
  initialLoad(): Promise<void>;
  setSessionId(sessionId: string): void;
  clearSessionId(): void;
  /** The token that a request should carry now. */
  getCurrentToken(): Promise<string | undefined>;
};

/**
 * Set while the device stores any data of a player. A phone can lose the tokens without a sign-out: then the next
 * start, or the next player, ends his session.
 */
const SIGNED_IN_KEY = 'signedIn';

const report = (failure: unknown) => errorReporting.captureException(failure);

export const useAuth = createAppStore<AuthState>((set, get) => ({
  ...initialSession,
  ready: false,

  async loadToken() {
    const { epoch } = get();
    let pair: TokenPair | undefined;
    try {
      pair = await readTokenPair();
    } finally {
      dispatch({ type: 'restored', pair, epoch });
    }
    return get().isAuth && get().epoch === epoch;
  },

  async setTokenAfterAuth(accessToken, refreshToken) {
    const ended = (get().isAuth || storage.getBoolean(SIGNED_IN_KEY)) && signOut();
    storage.set(SIGNED_IN_KEY, true);
    const stored = dispatch({ type: 'signedIn', pair: { accessToken, refreshToken }, at: monotonicNow() });
    // Cancel the visitor's queries before those of the player start.
    renewQueries({ forgetAnswers: false });
    void tellFollowers('onSignedIn');
    await Promise.all([ended, stored]);
    askAgain();
  },

  logout: signOut,
  expireSession() {
    clearAppMetricaIdentity();
    return signOut();
  },

  async initialLoad() {
    const { epoch } = get();
    // The pop-ups find the answer in the client's cache. A change of session ends the request.
    apolloClient.query({ query: GetPopUpConfigurationDocument }).catch((failure) => {
      if (get().epoch === epoch) report(failure);
    });
    try {
      await waitForAppActive();
      if (await get().loadToken()) {
        storage.set(SIGNED_IN_KEY, true);
        useDeviceId.getState().markAuthenticated();
        void tellFollowers('onRestored');
      } else if (!get().isAuth && storage.getBoolean(SIGNED_IN_KEY)) void get().expireSession();
    } catch (failure) {
      report(failure);
    } finally {
      set({ ready: true });
    }
  },

  setSessionId: (sessionId) => set({ sessionId }),
  clearSessionId: () => set({ sessionId: undefined }),

  async getCurrentToken() {
    const { accessToken, isTokenKnown, epoch } = get();
    if (accessToken || isTokenKnown) return accessToken;
    // A request may be sent before the stored pair has been loaded at start.
    const pair = await readTokenPair().catch(() => undefined);
    return get().epoch === epoch ? pair?.accessToken : get().accessToken;
  },
}));

async function signOut(): Promise<void> {
  cancelRegistrationRedirect();
  await Promise.all([dispatch({ type: 'signedOut' }), forgetPlayer()]);
  // Retry what was cancelled with the session or had failed before, now for the next user.
  askAgain();
}

/** The running refresh; concurrent callers share it. */
let running: Promise<RefreshResult> | undefined;
let endRunning: (result: RefreshResult) => void = () => {};

/** Never fails. */
export function refreshAccessToken(trigger: RefreshTrigger): Promise<RefreshResult> {
  running ??= new Promise((resolve) => {
    endRunning = resolve;
  });
  const result = running;
  const { deviceId } = useDeviceId.getState();
  dispatch({ type: 'refreshWanted', trigger, deviceId, at: monotonicNow() });
  return result;
}

export async function waitForInFlightRefresh(): Promise<void> {
  await running;
}

/** Resolves when the secure store holds the new state or has failed. Never rejects. */
export async function dispatch(event: SessionEvent): Promise<void> {
  const [state, effects] = stepSession(useAuth.getState(), event);
  useAuth.setState(state);
  await Promise.all(effects.map(perform));
}

function perform(effect: SessionEffect): unknown {
  switch (effect.type) {
    case 'sendRefresh':
      void sendRefresh(
        effect.attempt,
        () => useAuth.getState().refresh?.attempt === effect.attempt,
        dispatch,
      );
      return;
    case 'pause':
      setTimeout(() => dispatch({ type: 'pauseEnded', attempt: effect.attempt }), effect.ms);
      return;
    case 'endRefresh':
      running = undefined;
      return endRunning(effect.result);
    case 'expireSession': {
      const end = endRunning;
      running = undefined;
      reportForcedLogout(effect.reason, effect.trigger, effect.cause);
      void useAuth
        .getState()
        .expireSession()
        .then(() => end({ status: 'terminal', reason: effect.reason }));
      return;
    }
    case 'reportDeferral':
      return reportDeferral(effect.trigger, effect.cause, effect.isLasting);
    case 'storePair':
      return syncTokenPair(getPresentPair).catch(report);
    case 'measureServerClock':
      return measureServerClock(effect.accessToken);
    case 'noteLateAnswer':
      return errorReporting.addBreadcrumb({
        category: 'auth.refresh',
        message: 'Adopted late refresh response',
      });
  }
}

function getPresentPair(): TokenPair | undefined {
  const { isAuth, accessToken = '', refreshToken = '' } = useAuth.getState();
  return isAuth ? { accessToken, refreshToken } : undefined;
}
