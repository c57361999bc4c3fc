export { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';
export { ErrorPlaceholder, type ErrorPlaceholderProps } from './ErrorPlaceholder';
export { ErrorScreen, ErrorScreenImageType, type ErrorScreenProps, ErrorScreenType } from './ErrorScreen';
export { ResetBoundariesProvider, useResetBoundariesKey } from './ResetBoundariesProvider';
