export { ErrorBoundary } from './ErrorBoundary';
export { ErrorPlaceholder } from './ErrorPlaceholder';
export { ErrorScreen, ErrorScreenImageType, ErrorScreenType } from './ErrorScreen';
export { FailedPlaceholder } from './FailedPlaceholder';
export { ResetBoundariesProvider, useResetBoundariesKey } from './ResetBoundariesProvider';
export { reportBroken } from './reportBroken';
export { withErrorBoundaryAndSuspense } from './withErrorBoundaryAndSuspense';
