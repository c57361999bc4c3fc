export { ErrorBoundary } from './ErrorBoundary';
export { ErrorPlaceholder } from './ErrorPlaceholder';
export { ErrorScreen, ErrorScreenImageType, ErrorScreenType } from './ErrorScreen';
export { ResetBoundariesProvider, useResetBoundariesKey } from './ResetBoundariesProvider';
