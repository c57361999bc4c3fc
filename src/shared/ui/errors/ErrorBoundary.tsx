import { Component, type ErrorInfo, type ReactNode } from 'react';
import { isSessionExpiredError } from '@/shared/api/authErrors';
import { isRetryableApolloError } from '@/shared/api/failures';
import { onAskAgain } from '@/shared/lib/askAgain';

export type ErrorBoundaryProps = {
  children?: ReactNode;
  /** Shown in place of the failed children; `retry` remounts them. Nothing by default. */
  fallback?: (error: unknown, retry: () => void) => ReactNode;
  /** Called once for every caught failure. The boundary itself reports nothing. */
  onError?: (error: unknown, info: ErrorInfo) => void;
  /** A change of any of these resets a boundary that is in error. */
  resetKeys?: readonly unknown[];
  /** Retries a failed request when that may help. Without it the children remount. */
  onAskAgain?: (error: unknown) => void;
};

// A separate flag, because `null` can be thrown too.
type State = { hasError: boolean; error: unknown };

const initialState: State = { hasError: false, error: null };

/** Catches errors thrown while its children render, not those of event handlers. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  override state = initialState;

  static getDerivedStateFromError(error: unknown): State {
    return { hasError: true, error };
  }

  override componentDidCatch(error: unknown, info: ErrorInfo): void {
    this.props.onError?.(error, info);
    // The request was cancelled with the previous session: ask again for the current user.
    if (isSessionExpiredError(error)) this.props.onAskAgain?.(error);
  }

  private stopListening?: () => void;

  override componentDidMount(): void {
    this.stopListening = onAskAgain(() => {
      const { hasError, error } = this.state;
      if (hasError && isRetryableApolloError(error)) (this.props.onAskAgain ?? this.retry)(error);
    });
  }

  override componentWillUnmount(): void {
    this.stopListening?.();
  }

  override componentDidUpdate(previous: ErrorBoundaryProps, { hasError }: State): void {
    if (hasError && this.state.hasError && changed(previous.resetKeys, this.props.resetKeys)) this.retry();
  }

  retry = (): void => this.setState(initialState);

  override render(): ReactNode {
    const { hasError, error } = this.state;
    return hasError ? this.props.fallback?.(error, this.retry) : this.props.children;
  }
}

const changed = (before?: readonly unknown[], after?: readonly unknown[]): boolean =>
  !!before &&
  !!after &&
  (before.length !== after.length || before.some((key, index) => !Object.is(key, after[index])));
