import { useCallback } from 'react';
import { getAppCheckToken } from '../app-check';
import { useRecaptcha } from '../recaptcha';
import { createVerifiedOperationRunner, type OperationProof } from './runner';

/** The only runner, for callers that pass the provider's functions themselves. */
export const runVerifiedOperation = createVerifiedOperationRunner(getAppCheckToken);

/** Runs an operation with the proof that the server demands for this action. */
export function useVerifiedOperation() {
  const { executeRecaptcha, resolveAppCheckMode, refreshVerificationConfig } = useRecaptcha();
  // Memoised, because effects that request a code depend on it.
  return useCallback(
    <T>(action: string, operation: (proof: OperationProof) => Promise<T>): Promise<T> =>
      runVerifiedOperation(operation, {
        action,
        executeRecaptcha,
        resolveAppCheckMode,
        onAppCheckSkipRejected: refreshVerificationConfig,
      }),
    [executeRecaptcha, resolveAppCheckMode, refreshVerificationConfig],
  );
}
