import { SpinGrantStatus, WheelStateStatus } from '@/shared/api/federated';
import { createAppStore } from '@/shared/session';
import {
  fetchWheelBoard,
  fetchWheelPendingSpinResult,
  fetchWheelSpins,
  markResultShown,
  requestSpin,
} from './api/requests';
import {
  isWin,
  type SpinResult,
  toWheelErrorCode,
  WHEEL_ERROR,
  type WheelCampaign,
  type WheelErrorCode,
  type WheelSpinItem,
  type WheelState,
} from './model';
import { receivePrize } from './receivePrize';
import { rememberResultShown, wasResultShown } from './shownResults';
import { waitForSpinGrant } from './waitForSpinGrant';

type WheelFields = {
  campaign: WheelCampaign | null;
  state: WheelState | null;
  /** The latest spin whose result the server does not yet know to be seen. */
  pendingResult: SpinResult | null;
  /** A load has ended, with or without success. */
  loaded: boolean;
  loading: boolean;
  refreshing: boolean;
  /** From the press until the wheel has stopped. */
  spinning: boolean;
  loadError: WheelErrorCode | null;
  spins: WheelSpinItem[];
  spinsLoading: boolean;
  spinsError: boolean;
  /** Spins whose prize could not be credited and whose player has not been told. */
  grantFailures: string[];
};

type Wheel = WheelFields & {
  /** Resets everything and ignores answers that arrive later. */
  reset(): void;
  takeGrantFailures(): string[];
  loadWheel(): Promise<void>;
  refreshWheel(): Promise<void>;
  loadSpins(): Promise<void>;
  /** Requests a spin. Never rejects. The wheel counts as turning until `finishSpin`. */
  spin(idempotencyKey: string): Promise<{ result: SpinResult } | { error: WheelErrorCode }>;
  finishSpin(): void;
  /** The player has seen the result: tells the server, and stores it for the next start. */
  confirmResultShown(spinId: string): Promise<void>;
};

const nothing: WheelFields = {
  campaign: null,
  state: null,
  pendingResult: null,
  loaded: false,
  loading: false,
  refreshing: false,
  spinning: false,
  loadError: null,
  spins: [],
  spinsLoading: false,
  spinsError: false,
  grantFailures: [],
};

export const useWheel = createAppStore<Wheel>((set, get) => {
  let generation = 0;
  let spinCount = 0;

  const rememberGeneration = () => {
    const noted = generation;
    return () => noted === generation;
  };

  async function readWheel() {
    const [board, pendingResult] = await Promise.all([
      fetchWheelBoard(),
      fetchWheelPendingSpinResult().catch(() => get().pendingResult),
    ]);
    return { ...board, pendingResult };
  }

  /** A result that was shown before a restart is not shown again. */
  function confirmShownBefore() {
    const { pendingResult, confirmResultShown } = get();
    if (pendingResult && wasResultShown(pendingResult.spinId)) void confirmResultShown(pendingResult.spinId);
  }

  async function watchGrant(result: SpinResult, resend: () => Promise<SpinResult>, isCurrent: () => boolean) {
    const final = await waitForSpinGrant(resend, isCurrent);
    if (!final) return;
    const { grantStatus } = final;
    const { spinId } = result;
    if (grantStatus === SpinGrantStatus.Granted && isWin(result)) receivePrize();
    set(({ pendingResult, grantFailures }) => ({
      pendingResult: pendingResult?.spinId === spinId ? { ...pendingResult, grantStatus } : pendingResult,
      grantFailures:
        grantStatus === SpinGrantStatus.Failed && isWin(result) ? [...grantFailures, spinId] : grantFailures,
    }));
  }

  return {
    ...nothing,

    reset() {
      generation += 1;
      set(nothing);
    },

    takeGrantFailures() {
      const { grantFailures } = get();
      if (grantFailures.length > 0) set({ grantFailures: [] });
      return grantFailures;
    },

    async loadWheel() {
      if (get().loading || get().spinning) return;
      const isCurrent = rememberGeneration();
      set({ loading: true });
      try {
        const wheel = await readWheel();
        if (!isCurrent()) return;
        set({ ...wheel, loaded: true, loading: false, loadError: null });
        confirmShownBefore();
      } catch (failure) {
        if (isCurrent()) set({ loaded: true, loading: false, loadError: toWheelErrorCode(failure) });
      }
    },

    async refreshWheel() {
      const { loading, refreshing, spinning, loaded, loadError, loadWheel } = get();
      if (loading || refreshing || spinning) return;
      if (!loaded || loadError) return loadWheel();
      const isCurrent = rememberGeneration();
      const spinsBefore = spinCount;
      set({ refreshing: true });
      // A later refresh tries again.
      const wheel = await readWheel().catch(() => undefined);
      if (!isCurrent()) return;
      set({ refreshing: false });
      // A spin has changed the state meanwhile and is newer.
      if (!wheel || spinsBefore !== spinCount) return;
      set(wheel);
      confirmShownBefore();
    },

    async loadSpins() {
      if (get().spinsLoading) return;
      const isCurrent = rememberGeneration();
      set({ spinsLoading: true, spinsError: false });
      try {
        const spins = await fetchWheelSpins();
        if (isCurrent()) set({ spins, spinsLoading: false });
      } catch {
        if (isCurrent()) set({ spinsError: true, spinsLoading: false });
      }
    },

    async spin(idempotencyKey) {
      const { campaign, spinning, loading } = get();
      if (!campaign || spinning || loading) return { error: WHEEL_ERROR.spinNotAllowed };
      const isSameWheel = rememberGeneration();
      const send = () => requestSpin(campaign.campaignId, idempotencyKey);
      spinCount += 1;
      const spin = spinCount;
      // The player may have given up waiting and started another spin.
      const isCurrent = () => isSameWheel() && spin === spinCount;
      set({ spinning: true });
      try {
        const result = await send();
        if (isCurrent()) {
          const pendingResult = wasResultShown(result.spinId) ? null : result;
          set(({ state }) => ({ pendingResult, state: state && stateAfterSpin(state, result) }));
          if (result.grantStatus === SpinGrantStatus.Pending) void watchGrant(result, send, isSameWheel);
        }
        return { result };
      } catch (failure) {
        const error = toWheelErrorCode(failure);
        if (isCurrent()) {
          set({ spinning: false });
          if (error === WHEEL_ERROR.campaignChanged || error === WHEEL_ERROR.wheelNotConfigured)
            await get().loadWheel();
        }
        return { error };
      }
    },

    finishSpin: () => set({ spinning: false }),

    async confirmResultShown(spinId) {
      const { pendingResult } = get();
      if (pendingResult?.spinId !== spinId) return;
      rememberResultShown(pendingResult);
      // If the server doesn't know it, the next load tries again.
      const isKnown = await markResultShown(spinId).catch(() => false);
      if (isKnown && get().pendingResult?.spinId === spinId) set({ pendingResult: null });
    },
  };
});

const stateAfterSpin = (state: WheelState, result: SpinResult): WheelState => ({
  ...state,
  status: (result.spinsRemaining ?? 0) > 0 ? WheelStateStatus.Eligible : WheelStateStatus.Spent,
  lockedWheelId: result.wheelId,
  lockedWheel: result.wheel,
  spinsRemaining: result.spinsRemaining,
  resetAt: result.resetAt,
});
