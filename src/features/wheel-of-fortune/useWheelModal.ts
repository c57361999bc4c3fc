import { SpinGrantStatus } from '@/shared/api/federated';
import { createUuid } from '@/shared/lib/uuid';
import { withTimeout } from '@/shared/lib/withTimeout';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { isWin, type SpinResult, WHEEL_ERROR, type WheelErrorCode } from './model';
import { awaitPrize, receivePrize } from './receivePrize';
import { isResultRestorable } from './shownResults';
import { useWheel } from './useWheel';

export type WheelModalScreen = 'wheel' | 'rules' | 'results';

/** `requesting`: the spin has no answer yet; `animating`: the disc is turning to the sector of the answer. */
export type WheelModalPhase = 'idle' | 'requesting' | 'animating';

type SpinKey = { text: string; campaignId: string | undefined; resetAt: string | null | undefined };

type WheelModalFields = {
  isOpen: boolean;
  screen: WheelModalScreen;
  /** Chosen by the player, or that of the last spin. */
  activeWheelId: string | null;
  phase: WheelModalPhase;
  pendingSpin: SpinResult | null;
  /** The result that is shown. */
  resultSpin: SpinResult | null;
  /** Kept when it is unknown whether the server has spun: the same key never gives a second spin. */
  idempotencyKey: SpinKey | null;
  settleDurationMs: number | null;
};

type WheelModalState = WheelModalFields & {
  open(): void;
  /** A wheel that turns cannot be closed. */
  close(): void;
  setScreen(screen: WheelModalScreen): void;
  selectWheel(wheelId: string): void;
  startSpin(): Promise<{ ok: true } | { ok: false; error: WheelErrorCode }>;
  /** The disc has stopped: the result is shown. */
  settleSpin(): void;
  /**
   * Shows a result that the player has not seen, because the application ended first or the answer came late. One
   * that he has seen, or that is too old, is only confirmed to the server.
   */
  restoreResult(result: SpinResult): void;
  dismissResult(): void;
};

/** The shortest stop that still looks like a turning wheel. */
export const MIN_SETTLE_MS = 1_200;
/** How long a spin waits for its answer, and how long after the press it ends in any case. */
const ANSWER_PATIENCE_MS = 40_000;
const LONGEST_SPIN_MS = 57_000;
/** For an animation that never reports its end. */
const SETTLE_GRACE_MS = 2_000;

const closed: WheelModalFields = {
  isOpen: false,
  screen: 'wheel',
  activeWheelId: null,
  phase: 'idle',
  pendingSpin: null,
  resultSpin: null,
  idempotencyKey: null,
  settleDurationMs: null,
};

/** A key is only valid for one campaign and period, which have spins of their own. */
function periodNow() {
  const { campaign, state } = useWheel.getState();
  return { campaignId: campaign?.campaignId, resetAt: state?.resetAt };
}

/** After these errors the server may have spun already, or will with the same key. */
const isWorthRepeating = (error: WheelErrorCode) =>
  error === WHEEL_ERROR.network || error === WHEEL_ERROR.spinTemporarilyUnavailable;

/** The state of the wheel's sheet, from the press to the result. */
export const useWheelModal = createPlayerStore<WheelModalState>((set, get) => {
  const whenIdle = (change: Partial<WheelModalFields>) => {
    if (get().phase === 'idle') set(change);
  };

  function keyOfThisPeriod(): SpinKey {
    const kept = get().idempotencyKey;
    const period = periodNow();
    const isValid = kept?.campaignId === period.campaignId && kept?.resetAt === period.resetAt;
    return kept && isValid ? kept : { text: createUuid(), ...period };
  }

  return {
    ...closed,
    open: () => set({ isOpen: true, screen: 'wheel' }),
    close: () => whenIdle({ isOpen: false, screen: 'wheel', activeWheelId: null, resultSpin: null }),
    setScreen: (screen) => whenIdle({ screen }),
    selectWheel: (activeWheelId) => whenIdle({ activeWheelId }),

    async startSpin() {
      if (get().phase !== 'idle') return { ok: false, error: WHEEL_ERROR.spinNotAllowed };
      const isSamePlayer = rememberPlayer();
      const pressedAt = performance.now();
      const idempotencyKey = keyOfThisPeriod();
      set({ phase: 'requesting', idempotencyKey });

      const spin = useWheel.getState().spin(idempotencyKey.text);
      const answer = (await withTimeout(spin, ANSWER_PATIENCE_MS)) ?? { error: WHEEL_ERROR.network };
      // The session has changed: the next player's wheel must not be touched.
      if (!isSamePlayer()) return { ok: false, error: WHEEL_ERROR.spinNotAllowed };
      if ('error' in answer) {
        useWheel.getState().finishSpin();
        set({ phase: 'idle', idempotencyKey: isWorthRepeating(answer.error) ? idempotencyKey : null });
        return { ok: false, error: answer.error };
      }

      const { result } = answer;
      const elapsed = performance.now() - pressedAt;
      const settleDurationMs = Math.min(
        Math.max((result.spinDurationMs ?? 0) - elapsed, MIN_SETTLE_MS),
        LONGEST_SPIN_MS - elapsed,
      );
      set({ phase: 'animating', pendingSpin: result, activeWheelId: result.wheelId, settleDurationMs });
      setTimeout(() => {
        if (get().pendingSpin === result) get().settleSpin();
      }, settleDurationMs + SETTLE_GRACE_MS);
      return { ok: true };
    },

    settleSpin() {
      const { pendingSpin } = get();
      if (!pendingSpin) return;
      useWheel.getState().finishSpin();
      if (isWin(pendingSpin) && pendingSpin.grantStatus === SpinGrantStatus.Granted) receivePrize();
      set({
        phase: 'idle',
        resultSpin: pendingSpin,
        pendingSpin: null,
        idempotencyKey: null,
        settleDurationMs: null,
      });
    },

    restoreResult(resultSpin) {
      if (!isResultRestorable(resultSpin)) {
        void useWheel.getState().confirmResultShown(resultSpin.spinId);
        return;
      }
      if (get().phase !== 'idle') return;
      set({ resultSpin, idempotencyKey: null });
      if (isWin(resultSpin))
        (resultSpin.grantStatus === SpinGrantStatus.Pending ? awaitPrize : receivePrize)();
    },
    dismissResult: () => set({ resultSpin: null }),
  };
});
