import type { ErrorInfo } from 'react';
import { errorReporting } from '@/shared/platform/errorReporting';

/** Reports which part of a screen failed to render. For the `onError` of a boundary. */
export function reportBroken(part: string, error: unknown, info: ErrorInfo): void {
  errorReporting.captureException(error);
  console.error(`${part} error:`, error, info);
}
