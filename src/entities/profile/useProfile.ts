/**
 * The signed-in player's profile. Requests for it overlap, and answers may come after the session has ended. So all
 * go through `requestProfile`: an older answer never replaces a newer one, an answer for another player is dropped,
 * and a request that began before a saved change never brings the old value back.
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
  /** Rejects when the request fails, unless it is outdated. */
  throwOnError?: boolean;
  /** What the player has just told the server, for fields that it can't fill at present. */
  told?: Partial<Profile>;
};

type ProfileState = {
  profile: Profile | null;
  pending: boolean;
  /** True once a first load has ended, successfully or not. */
  ready: boolean;
  /** The player has sent the verification form and the server does not know it yet. */
  kycUpdatePending: boolean;
  loadProfile(options?: LoadOptions): Promise<Profile | undefined>;
  /** Refreshes the profile without `pending`. Never fails; true when the server has answered. */
  loadProfileInBackground(): Promise<boolean>;
  updateUserName(userName: string): Promise<{ success: boolean; errorKey?: string }>;
  clearProfile(): void;
};

/** Changes that the server has saved during this session, oldest first. */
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

  async loadProfile({ signal, suppressErrorReporting = false, throwOnError = false, told } = {}) {
    const isSamePlayer = rememberProfile();
    newestLoad += 1;
    const load = newestLoad;
    set({ pending: true });
    try {
      const profile = await requestProfile({ signal, suppressErrorReporting, told });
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
 * Requests the profile and stores the answer, unless a newer request has been answered already. Returns the server's
 * profile; undefined when it knows no player or when the request is outdated.
 */
export async function requestProfile({
  signal,
  suppressErrorReporting = false,
  told,
}: Omit<LoadOptions, 'throwOnError'> = {}): Promise<Profile | undefined> {
  const isSamePlayer = rememberProfile();
  const savedBefore = saved.length;
  newestRequest += 1;
  const request = newestRequest;
  const { data } = await apolloClient.query({
    query: ProfileDocument,
    fetchPolicy: 'no-cache',
    context: {
      fetchOptions: { signal },
      suppressSentry: suppressErrorReporting,
      // Whoever aborts a shared request would end it for everyone.
      queryDeduplication: false,
      held: { profile: { user: { ...useProfile.getState().profile, ...told } } },
    },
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

/** An equal profile is not stored, so that subscribers don't run again. */
function showProfile(profile: Profile): void {
  if (JSON.stringify(profile) !== JSON.stringify(useProfile.getState().profile)) {
    useProfile.setState({ profile });
  }
}

/** Shows a change at once that the server has just saved for the player. */
export function receiveSavedChange(change: Partial<Profile>): void {
  saved.push(change);
  const { profile } = useProfile.getState();
  if (profile) showProfile({ ...profile, ...change });
}

/** `rememberPlayer` for requests of the profile: `clearProfile` outdates them as well. */
function rememberProfile(): () => boolean {
  const clearingsBefore = clearings;
  const isSamePlayer = rememberPlayer();
  return () => clearings === clearingsBefore && isSamePlayer();
}

/** Identifies the player at the outside services. */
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
