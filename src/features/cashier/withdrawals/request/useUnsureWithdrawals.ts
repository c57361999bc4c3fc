import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { fetchWithdrawals } from '@/entities/withdrawals';
import { poll } from '@/shared/lib/poll';
import { useLatestCallback } from '@/shared/lib/useLatestCallback';
import {
  forgetList,
  noteList,
  receiveWithdrawals,
  type SentWithdrawal,
  takeUpSentWithdrawals,
  useSentWithdrawals,
} from './sentWithdrawals';

const INTERVAL_MS = 3_000;

/** More than `receiveWithdrawals` searches, so that an old withdrawal that moves up is not taken for a new one. */
const LENGTH = 20;

const isUnsure = ({ id, isSending }: SentWithdrawal) => !id && !isSending;

/** Requests whose answer got lost and which may still go through. */
export const useUnsureWithdrawals = (): readonly SentWithdrawal[] =>
  useSentWithdrawals(({ sent }) => sent).filter(isUnsure);

type Options = {
  /** A request without an answer has become a withdrawal. */
  onArrived?: () => void;
  /** The screen sends requests: it reads the list before, so that one whose answer gets lost can be found in it. */
  isForm?: boolean;
};

/** Polls the server's list, while the calling screen is focused, until every request is settled. */
export function useWithdrawalsOnTheirWay({ onArrived, isForm = false }: Options = {}): void {
  useEffect(takeUpSentWithdrawals, []);
  // The player may have asked for a withdrawal on another phone since the last list.
  useFocusEffect(useCallback(() => (isForm ? forgetList() : undefined), [isForm]));
  const isWaiting = useSentWithdrawals(
    ({ sent, listed }) =>
      (sent.length > 0 || (isForm && !listed)) &&
      // A form that is sending checks this itself.
      !sent.some(({ isSending }) => isSending),
  );
  // The screen may have changed while the list was on its way.
  const tellArrived = useLatestCallback(() => onArrived?.());
  const look = useLatestCallback(async (isWanted: () => boolean) => {
    const listed = await fetchWithdrawals(LENGTH);
    if (!isWanted()) return;
    const { sent } = useSentWithdrawals.getState();
    if (sent.some(({ isSending }) => isSending)) return;
    const found = receiveWithdrawals(listed);
    noteList(listed);
    if (sent.filter(isUnsure).some(({ sentAt }) => found.has(sentAt))) tellArrived();
  });
  useFocusEffect(
    useCallback(() => (isWaiting ? poll(look, INTERVAL_MS, { atOnce: true }) : undefined), [isWaiting, look]),
  );
}
