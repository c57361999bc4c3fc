/**
 * The signed-in player's profile. Many ask for it at the same time, and answers may come after the player has gone. So
 * everyone asks through `requestProfile`: an older request never replaces the answer of a newer one, what was asked for
 * another player is dropped, and no request that began before a saved change brings the old value back.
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
let newestRequest = 0;
let newestStoredRequest = 0;
let newestLoad = 0;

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
      const profile = await requestProfile({ signal, suppressErrorReporting });
      const player = get().profile;
      if (profile && player) introducePlayer(player);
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
      return (await requestProfile()) !== undefined;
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

/**
 * Asks the server for the profile and stores the answer, unless that of a newer request is there already. Returns what
 * the server said; undefined when it knows no player or when nobody waits for the answer any more.
 */
export async function requestProfile({
  signal,
  suppressErrorReporting = false,
}: Pick<LoadOptions, 'signal' | 'suppressErrorReporting'> = {}): Promise<Profile | undefined> {
  const isSamePlayer = rememberProfile();
  const savedBefore = saved.length;
  newestRequest += 1;
  const request = newestRequest;
  const { data } = await apolloClient.query({
    query: ProfileDocument,
    fetchPolicy: 'no-cache',
    // A shared request would end with whoever gives it up first.
    context: { fetchOptions: { signal }, suppressSentry: suppressErrorReporting, queryDeduplication: false },
  });
  const user = data?.profile?.user;
  if (!user || signal?.aborted || !isSamePlayer()) return undefined;
  const profile: Profile = Object.assign({}, user, ...saved.slice(savedBefore));
  if (request > newestStoredRequest) {
    newestStoredRequest = request;
    showProfile(profile);
  }
  return profile;
}

/** An equal profile changes nothing: screens that act on a changed one stay at rest. */
function showProfile(profile: Profile): void {
  if (JSON.stringify(profile) !== JSON.stringify(useProfile.getState().profile)) {
    useProfile.setState({ profile });
  }
}

/** Shows at once what the server has just saved for the present player. */
export function receiveSavedChange(change: Partial<Profile>): void {
  saved.push(change);
  const { profile } = useProfile.getState();
  if (profile) showProfile({ ...profile, ...change });
}

/** `rememberPlayer` for requests of the profile: what was asked before a `clearProfile` is outdated as well. */
function rememberProfile(): () => boolean {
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
