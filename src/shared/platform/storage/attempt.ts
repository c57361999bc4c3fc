import { errorReporting } from '../errorReporting';

let isReported = false;

/** Runs a write. A failure, on a full device for instance, is reported once and otherwise ignored. */
export function attempt(write: () => void): boolean {
  try {
    write();
    return true;
  } catch (failure) {
    if (!isReported) errorReporting.captureException(failure);
    isReported = true;
    return false;
  }
}
