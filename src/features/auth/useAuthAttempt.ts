import { useRef, useState } from 'react';
import type { SelfExclusionDetails } from '@/entities/profile';
import { parseSelfExclusionDetailsFromError } from '@/shared/api';
import { isRefusal, usePressLock } from '@/shared/submission';
import { showToastError } from '@/shared/ui';
import type { Contact } from './contact';
import { mapCodeError, SELF_EXCLUSION_ERROR } from './errors';
import { type OtpRequest, useRequestOtp } from './useRequestOtp';

/** A text, or the marker of a panel with more details. */
type Problem = { error: string; selfExclusionDetails: SelfExclusionDetails | null; isRefused: boolean };

/**
 * The state of a sign-in screen: the form or the code step, and what went wrong. The code step belongs to the contact
 * that asked for the code.
 */
export function useAuthAttempt() {
  const requestOtp = useRequestOtp();
  const [contact, setContact] = useState<Contact>();
  const [codeStep, setCodeStep] = useState<OtpRequest>();
  const [problem, setProblem] = useState<Problem>();
  const { isRunning, run } = usePressLock();
  /**
   * Typed for an account of the old platform, which takes it over with the code. In a ref, because it is never
   * rendered.
   */
  const migratedPassword = useRef<{ source: string; password: string }>(undefined);

  const showError = (
    error: string,
    failure: unknown,
    selfExclusionDetails = parseSelfExclusionDetailsFromError(failure),
  ) => setProblem({ error, selfExclusionDetails, isRefused: isRefusal(failure) });
  const clearError = () => setProblem(undefined);

  /**
   * One submission at a time, from the press to the end of everything that it waits for; others are ignored. Resolves
   * as `run` does: with undefined when the player has left.
   */
  const submit = <Value>(who: Contact, job: () => Promise<Value>): Promise<Value | undefined> =>
    run(() => {
      setContact(who);
      return job();
    });

  /**
   * A self-exclusion shows its panel in place of the code; any other refusal throws the text below the cells. A code
   * that the server has not checked can be sent again as it is: returns the text to tell the player.
   */
  function refuseCode(failure: unknown): string | undefined {
    const text = mapCodeError(failure);
    if (text === SELF_EXCLUSION_ERROR) {
      showError(text, failure);
      return undefined;
    }
    if (isRefusal(failure)) throw new Error(text, { cause: failure });
    return text;
  }

  return {
    /** The contact of the last attempt, with which the form starts when it shows again. */
    contact,
    codeStep,
    isLoading: isRunning,
    error: problem?.error,
    selfExclusionDetails: problem?.selfExclusionDetails ?? null,
    /** The server would refuse the same again: the player has to change something first. */
    isRefused: problem?.isRefused ?? false,
    showError,
    clearError,
    submit,

    /** Opens the code step once the code is on its way; fails when it is not. */
    async askForCode(request: OtpRequest, passwordToKeep?: string): Promise<void> {
      const { source } = request;
      if (passwordToKeep) migratedPassword.current = { source, password: passwordToKeep };
      await requestOtp(request);
      clearError();
      setCodeStep(request);
    },

    /** Signs in with a code. Rejects with the text that the code step shows. */
    async submitCode(request: OtpRequest, signIn: () => Promise<void>): Promise<void> {
      const text = await submit(request, () => signIn().then(() => undefined, refuseCode));
      if (text) showToastError(text);
    },

    getMigratedPassword: (source: string): string | undefined =>
      migratedPassword.current?.source === source ? migratedPassword.current.password : undefined,

    /** Leaves the code step. */
    returnToForm() {
      migratedPassword.current = undefined;
      setCodeStep(undefined);
      clearError();
    },
  };
}

export type AuthAttempt = ReturnType<typeof useAuthAttempt>;
