import type { ErrorInfo } from 'react';
import { errorReporting } from '@/shared/platform/errorReporting';

/** Tells the reports and the log which part of a screen could not be drawn. For the `onError` of a boundary. */
export function reportBroken(part: string, error: unknown, info: ErrorInfo): void {
  errorReporting.captureException(error);
  console.error(`${part} error:`, error, info);
}
