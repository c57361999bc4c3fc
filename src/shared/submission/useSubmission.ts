import { useState } from 'react';
import { network } from '@/shared/platform/network';
import { type FailureTexts, getFailureText } from './failureText';
import { isRefusal, OfflineError } from './refusal';
import { usePressLock } from './usePressLock';

/**
 * `unsent`: there is no network, and the job has not started. `unknown`: there is no usable answer, so the server may
 * have done it.
 */
export type Outcome<Value> =
  | { status: 'done'; value: Value }
  | { status: 'refused' | 'unsent' | 'unknown'; failure: unknown; text: string };

type Options = {
  /**
   * Name of the lock, for anything that must not happen twice even if its form is opened again; see `usePressLock`.
   */
  lock?: string;
  /** Texts for error keys that have a special meaning in this form. */
  texts?: FailureTexts;
  /** The job itself waits for a network. */
  waitsForNetwork?: boolean;
};

const getStatus = (failure: unknown) => {
  if (failure instanceof OfflineError) return 'unsent';
  return isRefusal(failure) ? 'refused' : 'unknown';
};

async function attempt<Value>(
  job: () => Promise<Value>,
  { texts, waitsForNetwork }: Options,
): Promise<Outcome<Value>> {
  try {
    if (!waitsForNetwork && (await network.isCutOff())) throw new OfflineError();
    return { status: 'done', value: await job() };
  } catch (failure) {
    return { status: getStatus(failure), failure, text: getFailureText(failure, texts) };
  }
}

/**
 * Sends a form. `submit` resolves with the outcome; with undefined when the press was ignored or the player has left,
 * so that the code after it can't navigate a player who is elsewhere. A problem stays until the next press, or until
 * `clearProblem`, which is called when the form is edited (`useFieldEdits`).
 */
export function useSubmission(options: Options = {}) {
  const { isRunning, run } = usePressLock(options.lock);
  const [problem, setProblem] = useState<Exclude<Outcome<never>, { status: 'done' }>>();

  async function submit<Value>(
    job: () => Promise<Value>,
    /** Called with the outcome when the player has left the form, unless the session has changed. */
    onLeft?: (outcome: Outcome<Value>) => void,
  ): Promise<Outcome<Value> | undefined> {
    const outcome = await run(() => {
      setProblem(undefined);
      return attempt(job, options);
    }, onLeft);
    if (outcome && outcome.status !== 'done') setProblem(outcome);
    return outcome;
  }

  return {
    submit,
    isRunning,
    problem,
    /**
     * The server would refuse the same values again: disable the button until they change. After other failures a
     * retry is possible at once.
     */
    isRefused: problem?.status === 'refused',
    clearProblem: () => setProblem(undefined),
  };
}
