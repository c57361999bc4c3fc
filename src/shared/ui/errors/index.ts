export { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';
export { ErrorPlaceholder, type ErrorPlaceholderProps } from './ErrorPlaceholder';
export { ResetBoundariesProvider, useResetBoundariesKey } from './ResetBoundariesProvider';
