import { errorReporting } from '../errorReporting';

let isReported = false;

/** Carries out a write; one that fails, on a full device for instance, is reported once and otherwise forgotten. */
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
