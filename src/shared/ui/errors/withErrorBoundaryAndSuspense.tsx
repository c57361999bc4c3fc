import { type ComponentType, type ErrorInfo, memo, type ReactNode, Suspense, useState } from 'react';
import { isSessionExpiredError } from '@/shared/api/authErrors';
import { ErrorBoundary } from './ErrorBoundary';
import { ResetBoundariesProvider, useResetBoundariesKey } from './ResetBoundariesProvider';

type Options<Props> = {
  /** Shown while the widget loads; gets the same props. */
  fallbackComponent?: ComponentType<Props>;
  /** Shown after a failure; `retry` remounts the widget. Nothing by default. */
  fallback?: (error: unknown, retry: () => void, props: Props) => ReactNode;
  /**
   * Loads the widget's data before an automatic retry remounts it. Until that has succeeded `fallback` stays; without
   * it the placeholder is shown meanwhile.
   */
  reload?: (props: Props) => Promise<unknown>;
  /** Called once for every failure. */
  onError?: (error: unknown, info: ErrorInfo, props: Props) => void;
};

/**
 * Wraps a widget in its own Suspense and error boundary, so that its loading and failing never affect its neighbours.
 */
export function withErrorBoundaryAndSuspense<Props extends object>(
  Widget: ComponentType<Props>,
  { fallbackComponent: Placeholder, fallback, reload, onError }: Options<Props> = {},
): ComponentType<Props> {
  function BoundedWidget(props: Props) {
    const [retries, setRetries] = useState(0);
    const resetKey = useResetBoundariesKey() + retries;
    const retry = () => setRetries((count) => count + 1);
    // What was cancelled with a session has not failed: it loads as if for the first time.
    const askAgain = (error: unknown) =>
      reload && !isSessionExpiredError(error) ? void reload(props).then(retry, () => {}) : retry();
    return (
      <ResetBoundariesProvider resetKey={resetKey}>
        <ErrorBoundary
          resetKeys={[resetKey]}
          fallback={(error) => fallback?.(error, retry, props)}
          onAskAgain={askAgain}
          onError={(error, info) => onError?.(error, info, props)}
        >
          <Suspense fallback={Placeholder && <Placeholder {...props} />}>
            <Widget {...props} />
          </Suspense>
        </ErrorBoundary>
      </ResetBoundariesProvider>
    );
  }
  const Bounded = memo(BoundedWidget);
  Bounded.displayName = `withErrorBoundaryAndSuspense(${Widget.displayName || Widget.name})`;
  return Bounded as unknown as ComponentType<Props>;
}
