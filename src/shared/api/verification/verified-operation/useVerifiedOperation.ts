import { useCallback } from 'react';
import { getAppCheckToken } from '../app-check';
import { useRecaptcha } from '../recaptcha';
import { createVerifiedOperationRunner, type OperationProof } from './runner';

/** The process's one runner, for callers that bring the provider's operations themselves. */
export const runVerifiedOperation = createVerifiedOperationRunner(getAppCheckToken);

/** Runs an operation with the proof that the server wants for this action. */
export function useVerifiedOperation() {
  const { executeRecaptcha, resolveAppCheckMode, refreshVerificationConfig } = useRecaptcha();
  // Effects that ask for a code depend on this function.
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
