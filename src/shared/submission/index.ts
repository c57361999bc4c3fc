export { type FailureTexts, getFailureText, getKnownText, getServerMessage } from './failureText';
export { assertAccepted, assertSucceeded, isRefusal, isUndone, OfflineError, RefusedError } from './refusal';
export { useFieldEdits } from './useFieldEdits';
export { usePressLock } from './usePressLock';
export { type Outcome, useSubmission } from './useSubmission';
