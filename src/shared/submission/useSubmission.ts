import { useState } from 'react';
import { t } from '@/shared/i18n';
import { network } from '@/shared/platform/network';
import { rememberPlayer } from '@/shared/session';
import { type FailureTexts, getFailureText } from './failureText';
import { isRefusal } from './refusal';
import { usePressLock } from './usePressLock';
import { useUntilSeen } from './useUntilSeen';

/**
 * `unsent`: there is no network, and the job has not begun. `unknown`: the answer is missing or worthless, and nobody can
 * say whether the server did it.
 */
export type Outcome<Value> =
  | { status: 'done'; value: Value }
  | { status: 'refused' | 'unsent' | 'unknown'; failure: unknown; text: string };

type Options = {
  /** Names what must not happen twice, however often its form is opened; see `usePressLock`. */
  lock?: string;
  /** Texts of error keys that mean something particular in this form. */
  texts?: FailureTexts;
};

/**
 * Sends a form. `submit` gives the outcome to whoever pressed: nothing when the press was one too many or the player
 * has left, so that what follows moves no screen that he has left. A problem stays until the next press, or until
 * `clearProblem`, which belongs to an edit of the form (`useFieldEdits`).
 */
export function useSubmission({ lock, texts }: Options = {}) {
  const { isRunning, run } = usePressLock(lock);
  const untilSeen = useUntilSeen();
  const [problem, setProblem] = useState<Exclude<Outcome<never>, { status: 'done' }>>();

  async function submit<Value>(
    job: () => Promise<Value>,
    /** Receives the outcome when the player has left the form, unless another one has signed in. */
    onLeft?: (outcome: Outcome<Value>) => void,
  ): Promise<Outcome<Value> | undefined> {
    const isSamePlayer = rememberPlayer();
    const outcome = await run(async (): Promise<Outcome<Value>> => {
      setProblem(undefined);
      if (await network.isCutOff()) {
        const failure = new TypeError('Network request failed', { cause: 'There is no network' });
        return { status: 'unsent', failure, text: t('errors:offline') };
      }
      try {
        return { status: 'done', value: await job() };
      } catch (failure) {
        const status = isRefusal(failure) ? 'refused' : 'unknown';
        return { status, failure, text: getFailureText(failure, texts) };
      }
    });
    if (!outcome) return undefined;
    if (!(await untilSeen())) {
      if (isSamePlayer()) onLeft?.(outcome);
      return undefined;
    }
    if (outcome.status !== 'done') setProblem(outcome);
    return outcome;
  }

  return {
    submit,
    isRunning,
    problem,
    /** The server would say no again: the button waits for another input. After anything else it works at once. */
    isRefused: problem?.status === 'refused',
    clearProblem: () => setProblem(undefined),
  };
}
