import { createAppStore, followSession } from '@/shared/session';

type State = { outcome: 'begun' | 'notBegun' | 'unknown' | undefined };

/** A self-exclusion whose player was signed out before its answer came. */
export const useInterruptedExclusion = createAppStore<State>(() => ({ outcome: undefined }));

export const forgetInterruptedExclusion = (): void =>
  useInterruptedExclusion.setState({ outcome: undefined });

// It must not be shown to the next player.
followSession({ onSignedIn: forgetInterruptedExclusion });
