import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import { askAfter } from '@/shared/session';
import { getWheelEntry, timeOf, type WheelEntry } from './model';
import { useWheel } from './useWheel';

const FOCUS_REFRESH_INTERVAL_MS = 5_000;

/** Loads the wheel and keeps it fresh while its entry is visible. Returns whether and how the entry shows. */
export function useWheelAvailability(isAuth: boolean): WheelEntry {
  const { campaign, state, pendingResult, loaded, loading, loadError, loadWheel, refreshWheel } = useWheel();
  const refreshedAt = useRef(0);

  useEffect(() => {
    if (isAuth && !loaded && !loading) void loadWheel();
  }, [isAuth, loaded, loading, loadWheel]);

  useFocusEffect(
    useCallback(() => {
      if (!isAuth || Date.now() - refreshedAt.current < FOCUS_REFRESH_INTERVAL_MS) return;
      refreshedAt.current = Date.now();
      void refreshWheel();
    }, [isAuth, refreshWheel]),
  );

  useAskAgain(isAuth && !!loadError, loadWheel);

  useWheelResetRefresh(isAuth);
  return getWheelEntry({ isAuth, campaign, state, pendingResult, loaded, loadError });
}

/**
 * Reloads the wheel when the player's period ends, and a few times more while the server still returns the old one.
 */
export function useWheelResetRefresh(isAuth: boolean): void {
  const resetAt = useWheel(({ state, pendingResult }) => state?.resetAt ?? pendingResult?.resetAt);
  const refreshWheel = useWheel((wheel) => wheel.refreshWheel);

  useEffect(() => {
    const resetTime = timeOf(resetAt);
    return isAuth && resetTime ? askAfter(resetTime, () => void refreshWheel()) : undefined;
  }, [isAuth, resetAt, refreshWheel]);
}
