/**
 * The signed-in player's profile. Loads overlap and may end after the player has gone: the newest load wins, what was
 * asked for another player is dropped, and no load that began before a saved change brings the old value back. Everyone
 * who fetches a profile stores it through `receiveProfile`.
 */

import { clearFirebaseAnalyticsIdentity, sendFirebaseUserId, setAnalyticsPlayerId } from '@/shared/analytics';
import { apolloClient, getGraphQLErrorKey } from '@/shared/api';
import type { DocumentType } from '@/shared/api/federated';
import { errorReporting } from '@/shared/platform/errorReporting';
import { supportChat } from '@/shared/platform/supportChat';
import { createAppStore, rememberPlayer } from '@/shared/session';
import { isRefusal } from '@/shared/submission';
import { ProfileDocument, type ProfileFragmentDoc, UpdateUserNameDocument } from './api/profile.federated';

export type Profile = DocumentType<typeof ProfileFragmentDoc>;

type LoadOptions = {
  signal?: AbortSignal;
  /** Keeps a failure out of the log and the reports. */
  suppressErrorReporting?: boolean;
  /** Hands a failure to the caller, unless it no longer matters. */
  throwOnError?: boolean;
};

type ProfileState = {
  profile: Profile | null;
  pending: boolean;
  /** A load has ended, whatever its outcome; never false again. */
  ready: boolean;
  /** The player has sent the verification form and the server does not know it yet. */
  kycUpdatePending: boolean;
  loadProfile(options?: LoadOptions): Promise<Profile | undefined>;
  /** Refreshes the profile without anyone seeing it load. Never fails; true when the server has answered. */
  loadProfileInBackground(): Promise<boolean>;
  updateUserName(userName: string): Promise<{ success: boolean; errorKey?: string }>;
  clearProfile(): void;
};

/** What the server has saved for the player since he is here, in its order. */
let saved: Partial<Profile>[] = [];
let clearings = 0;
let newestLoad = 0;
let newestStoredLoad = 0;

export const useProfile = createAppStore<ProfileState>((set, get) => ({
  profile: null,
  pending: false,
  ready: false,
  kycUpdatePending: false,

  async loadProfile({ signal, suppressErrorReporting = false, throwOnError = false } = {}) {
    const isSamePlayer = rememberProfile();
    newestLoad += 1;
    const load = newestLoad;
    set({ pending: true });
    try {
      const profile = await fetchProfile({
        fetchOptions: { signal },
        suppressSentry: suppressErrorReporting,
      });
      if (signal?.aborted || !isSamePlayer()) return undefined;
      if (profile && load > newestStoredLoad) {
        newestStoredLoad = load;
        receiveProfile(profile);
        introducePlayer(profile);
      }
      return profile;
    } catch (failure) {
      if (signal?.aborted || !isSamePlayer() || load !== newestLoad) return undefined;
      if (!suppressErrorReporting) reportFetchFailure(failure);
      if (throwOnError) throw failure;
      return undefined;
    } finally {
      if (load === newestLoad) set({ pending: false, ready: get().ready || isSamePlayer() });
    }
  },

  async loadProfileInBackground() {
    const isSamePlayer = rememberProfile();
    try {
      const profile = await fetchProfile();
      if (!profile || !isSamePlayer()) return false;
      receiveProfile(profile);
      return true;
    } catch (failure) {
      if (isSamePlayer()) reportFetchFailure(failure);
      return false;
    }
  },

  async updateUserName(userName) {
    const isSamePlayer = rememberProfile();
    const playerId = get().profile?.id;
    try {
      const { data } = await apolloClient.mutate({
        mutation: UpdateUserNameDocument,
        variables: { userName },
      });
      if (!data?.updateUserName?.success || !isSamePlayer() || get().profile?.id !== playerId) {
        return { success: false };
      }
      receiveSavedChange({ userName });
      return { success: true };
    } catch (failure) {
      if (isRefusal(failure)) return { success: false, errorKey: getGraphQLErrorKey(failure) };
      // The server may have saved it although its answer got lost.
      const profile = isSamePlayer() ? await get().loadProfile() : undefined;
      return { success: profile?.userName === userName };
    }
  },

  clearProfile() {
    clearings += 1;
    saved = [];
    set({ profile: null, pending: false, kycUpdatePending: false });
    clearFirebaseAnalyticsIdentity();
    supportChat.resetPlayer();
  },
}));

/** The present player's profile as the server has it. */
export async function fetchProfile(context?: Record<string, unknown>): Promise<Profile | undefined> {
  const savedBefore = saved.length;
  const { data } = await apolloClient.query({
    query: ProfileDocument,
    fetchPolicy: 'no-cache',
    // A shared request would end with whoever gives it up first.
    context: { ...context, queryDeduplication: false },
  });
  const profile = data?.profile?.user;
  return profile ? Object.assign({}, profile, ...saved.slice(savedBefore)) : undefined;
}

/** Stores a fetched profile. An equal one changes nothing: screens that act on a changed profile stay at rest. */
export function receiveProfile(profile: Profile): void {
  if (JSON.stringify(profile) !== JSON.stringify(useProfile.getState().profile)) {
    useProfile.setState({ profile });
  }
}

/** Shows at once what the server has just saved for the present player. */
export function receiveSavedChange(change: Partial<Profile>): void {
  saved.push(change);
  const { profile } = useProfile.getState();
  if (profile) receiveProfile({ ...profile, ...change });
}

/** `rememberPlayer` for requests of the profile: what was asked before a `clearProfile` is outdated as well. */
export function rememberProfile(): () => boolean {
  const clearingsBefore = clearings;
  const isSamePlayer = rememberPlayer();
  return () => clearings === clearingsBefore && isSamePlayer();
}

/** Tells the outside services who is playing. */
function introducePlayer({ id, firstName, lastName, email, phone }: Profile): void {
  setAnalyticsPlayerId(id);
  sendFirebaseUserId(id);
  supportChat.setPlayer({
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    email: email ?? '',
    phone: phone ?? '',
  });
}

function reportFetchFailure(failure: unknown): void {
  console.error('Profile fetch error:', failure);
  errorReporting.captureException(failure);
}
