import { type ReactNode, useState } from 'react';
import { ErrorPlaceholder } from '../errors';
import { Waiting } from './Waiting';

/** The state of loaded data, as queries and hooks return it. */
export type Load<Data> = {
  /**
   * Undefined until the server has answered; null when its answer lacks the data, which is a failure. Present data
   * stays during later loads, also failed ones.
   */
  data: Data | null | undefined;
  loading: boolean;
  error?: unknown;
  refetch: () => Promise<unknown>;
};

export type LoadedProps<Data> = {
  load: Load<Data>;
  /** Shown until the first answer; a spinner by default. */
  placeholder?: ReactNode;
  isEmpty?: (data: Data) => boolean;
  /** Shown for an empty answer. */
  empty?: ReactNode;
  /** A failure also offers the support chat. */
  contactSupport?: boolean;
  children: (data: Data) => ReactNode;
  testID?: string;
};

/** Shows data in all of its states: loading, failed with a retry button, empty, or loaded. */
export function Loaded<Data>({
  load,
  placeholder,
  isEmpty,
  empty,
  contactSupport,
  children,
  testID,
}: LoadedProps<Data>): ReactNode {
  const { data, loading, error, refetch } = load;
  const [hasFailed, setFailed] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const isMissing = data === undefined || data === null;
  const isWaiting = isMissing && (loading || (data === undefined && !error));
  if (hasFailed && !isMissing) setFailed(false);
  if (!hasFailed && isMissing && !isWaiting) setFailed(true);

  if (isMissing) {
    // A failure stays visible during automatic retries; only a retry by the player shows the loading state again.
    if (isAsking || (isWaiting && !hasFailed)) return placeholder === undefined ? <Waiting /> : placeholder;
    return (
      <ErrorPlaceholder
        onRetry={() => {
          setAsking(true);
          const end = () => setAsking(false);
          refetch().then(end, end);
        }}
        contactSupport={contactSupport}
        testID={testID && `${testID}.error`}
      />
    );
  }
  return isEmpty?.(data) ? empty : children(data);
}
