import { useState } from 'react';
import { network } from '@/shared/platform/network';
import { rememberPlayer } from '@/shared/session';
import { type FailureTexts, getFailureText } from './failureText';
import { isRefusal, OfflineError } from './refusal';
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
  /** The job tries again by itself until there is a network. */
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
 * Sends a form. `submit` gives the outcome to whoever pressed: nothing when the press was one too many or the player
 * has left, so that what follows moves no screen that he has left. A problem stays until the next press, or until
 * `clearProblem`, which belongs to an edit of the form (`useFieldEdits`).
 */
export function useSubmission(options: Options = {}) {
  const { isRunning, run } = usePressLock(options.lock);
  const untilSeen = useUntilSeen();
  const [problem, setProblem] = useState<Exclude<Outcome<never>, { status: 'done' }>>();

  async function submit<Value>(
    job: () => Promise<Value>,
    /** Receives the outcome when the player has left the form, unless another one has signed in. */
    onLeft?: (outcome: Outcome<Value>) => void,
  ): Promise<Outcome<Value> | undefined> {
    const isSamePlayer = rememberPlayer();
    const outcome = await run(() => {
      setProblem(undefined);
      return attempt(job, options);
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
