// Sends an operation that a bot could abuse together with proof of a real player on a genuine installation.
// - In mode "enabled" one operation at a time, the probe, is sent with device attestation alone; others wait for its
// result.
// - Once the server demands reCAPTCHA, all operations are sent with it for a minute.
// - There is one runner for the whole process: all callers share the probe and the minute.

import { withTimeout } from '@/shared/lib/withTimeout';
import { rememberPlayer } from '@/shared/session';
import { SessionExpiredError } from '../../authErrors';
import { isRecaptchaRequiredError } from '../recaptcha/errors';
import type { AppCheckMode } from '../recaptcha/types';

/** @public */
export const APP_CHECK_HEADER = 'X-Firebase-AppCheck';

const CAPTCHA_FIRST_MS = 60_000;
const VERDICT_WAIT_MS = 3_000;

/** What the operation has to send: the token as a variable, the context as the request's context. */
export type OperationProof = {
  recaptchaToken?: string;
  context?: { headers: { [APP_CHECK_HEADER]: string } };
};

type VerifiedOperationOptions = {
  /** The action name under which reCAPTCHA rates the operation. */
  action: string;
  executeRecaptcha: (action: string) => Promise<string>;
  resolveAppCheckMode: () => Promise<AppCheckMode>;
  /** The server refused an operation that was sent without reCAPTCHA. */
  onAppCheckSkipRejected?: () => void;
};

type Gate = { readonly released: Promise<true>; readonly release: () => void };

export function createVerifiedOperationRunner(getAppCheckToken: () => Promise<string | undefined>) {
  let captchaFirstUntil = 0;
  let probe: Gate | undefined;

  const isCaptchaFirst = () => Date.now() < captchaFirstUntil;

  function openGate(): Gate {
    let release = () => {};
    const released = new Promise<true>((resolve) => {
      release = () => resolve(true);
    });
    const gate: Gate = {
      released,
      release: () => {
        if (probe === gate) probe = undefined;
        release();
      },
    };
    probe = gate;
    return gate;
  }

  /** Returns the gate to the caller that may skip reCAPTCHA, and undefined to the others. */
  async function becomeProbe(resolveMode: () => Promise<AppCheckMode>): Promise<Gate | undefined> {
    const deadline = Date.now() + VERDICT_WAIT_MS;
    while (!isCaptchaFirst()) {
      if ((await resolveMode()) !== 'enabled' || isCaptchaFirst()) return undefined;
      if (!probe) return openGate();
      const timeLeft = deadline - Date.now();
      if (timeLeft <= 0 || !(await withTimeout(probe.released, timeLeft))) return undefined;
    }
    return undefined;
  }

  return async function runVerifiedOperation<T>(
    send: (proof: OperationProof) => Promise<T>,
    options: VerifiedOperationOptions,
  ): Promise<T> {
    const { action, executeRecaptcha, resolveAppCheckMode, onAppCheckSkipRejected } = options;
    const isSamePlayer = rememberPlayer();
    // The proof may take a minute: by then the operation could leave in the next player's name.
    const operation = (proof: OperationProof) => {
      if (!isSamePlayer()) throw new SessionExpiredError();
      return send(proof);
    };
    if ((await resolveAppCheckMode()) === 'off') {
      return operation({ recaptchaToken: await executeRecaptcha(action) });
    }

    const attestation = await getAppCheckToken();
    const proof: OperationProof = attestation
      ? { context: { headers: { [APP_CHECK_HEADER]: attestation } } }
      : {};
    const withRecaptcha = async () => operation({ ...proof, recaptchaToken: await executeRecaptcha(action) });

    const gate = attestation ? await becomeProbe(resolveAppCheckMode) : undefined;
    if (!gate) return withRecaptcha();
    try {
      return await operation(proof);
    } catch (error) {
      if (!isRecaptchaRequiredError(error)) throw error;
      captchaFirstUntil = Date.now() + CAPTCHA_FIRST_MS;
    } finally {
      gate.release();
    }
    onAppCheckSkipRejected?.();
    return withRecaptcha();
  };
}
