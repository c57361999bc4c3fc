import { type ReactNode, useState } from 'react';
import { ErrorPlaceholder } from '../errors';
import { Waiting } from './Waiting';

/** What a query, or a hook that reads one, tells of its data. */
export type Load<Data> = {
  /**
   * Undefined until the server has answered; null when its answer held no such data, which is a failure. What is there
   * stays through later loads, failed ones too.
   */
  data: Data | null | undefined;
  loading: boolean;
  error?: unknown;
  refetch: () => Promise<unknown>;
};

export type LoadedProps<Data> = {
  load: Load<Data>;
  /** Stands in the shape of the content until the first answer; a spinner where there is none. */
  placeholder?: ReactNode;
  isEmpty?: (data: Data) => boolean;
  /** For an answer that is empty. */
  empty?: ReactNode;
  /** A failure also leads to the support chat. */
  contactSupport?: boolean;
  children: (data: Data) => ReactNode;
  testID?: string;
};

/** Content from the server: waiting, failed with another try, empty, or there. */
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
    // A failure stays in sight while the server is asked again by itself; only the player's own try waits anew.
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
