import { useEffect, useLayoutEffect } from 'react';
import { poll } from '@/shared/lib/poll';
import { useAppActive } from '@/shared/lib/useAppActive';
import { useOnAppReturn } from '@/shared/lib/useOnAppReturn';
import { getClock, getFollowedKey, getPresentKey, isAwaitingAddress } from './depositViews';
import { askTransaction, dispatchDeposit, openDeposits, useDeposits } from './useDeposits';

const ADDRESS_INTERVAL_MS = 500;
const OUTCOME_INTERVAL_MS = 3_000;

/**
 * How long the player waits for the server's answer (the request chain gives up a little earlier) and for the address
 * of his page, and how long the button guides him elsewhere.
 */
const LIMITS_MS = { answer: 125_000, address: 60_000, phone: 12_000, application: 12_000 };

/**
 * Polls the present deposit: first until its payment page has an address, then until the server knows how it ended.
 * Paused in the background. The deposit stack mounts it and renders its screens once this returns true: by then
 * stored deposits are known, so a player who has paid sees no form.
 */
export function useDepositRedirectPolling(): boolean {
  const isOpen = useDeposits((state) => state.isOpen);
  useLayoutEffect(() => void (isOpen || openDeposits()), [isOpen]);
  useLayoutEffect(() => () => dispatchDeposit({ type: 'closed' }), []);
  const isActive = useAppActive();

  const followed = useDeposits(getFollowedKey);
  const intervalMs = useDeposits(isAwaitingAddress) ? ADDRESS_INTERVAL_MS : OUTCOME_INTERVAL_MS;
  useEffect(() => {
    if (!followed || !isActive) return undefined;
    return poll(() => askTransaction(followed), intervalMs, { atOnce: true });
  }, [followed, intervalMs, isActive]);

  const present = useDeposits(getPresentKey);
  const clock = useDeposits(getClock);
  const isTimed = !!clock && (isActive || clock === 'phone');
  useEffect(() => {
    if (!present || !isTimed) return undefined;
    const end = () => dispatchDeposit({ type: 'timeUp', key: present });
    const timer = setTimeout(end, LIMITS_MS[clock]);
    return () => clearTimeout(timer);
  }, [present, clock, isTimed]);
  useOnAppReturn(() => {
    if (present && clock === 'application') dispatchDeposit({ type: 'timeUp', key: present });
  });

  return isOpen;
}
