import {
  GetNotificationsSettingsDocument,
  UpdateUserNotificationSettingsDocument,
} from '@/entities/notifications';
import { apolloClient, fetchFresh } from '@/shared/api';
import { t } from '@/shared/i18n';
import { onAskAgain } from '@/shared/lib/askAgain';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { assertAccepted } from '@/shared/submission';
import { showToastError } from '@/shared/ui';

const BASE_CHANNELS = ['emailDisabled', 'smsDisabled', 'pushDisabled', 'callDisabled'] as const;

export type Channel = (typeof BASE_CHANNELS)[number] | 'viberDisabled';

/** True for each channel from which the player has unsubscribed. */
export type Consents = Record<Channel, boolean>;

export const getVisibleSourceFields = (hasViber: boolean | null | undefined): Channel[] =>
  hasViber === true ? [...BASE_CHANNELS, 'viberDisabled'] : [...BASE_CHANNELS];

type ConsentState = {
  /** What the server has sent or accepted last. */
  stored?: Consents;
  /** What the boxes show: presses appear before they are saved. */
  shown?: Consents;
  /** The channels that the player sees; the others are not changed. */
  waiting?: Channel[];
  isSaving: boolean;
  loading: boolean;
  error?: unknown;
};

/** Saves run one after another and end with what the player pressed last, also after he has left the screen. */
export const useConsents = createPlayerStore<ConsentState>(() => ({ isSaving: false, loading: false }));

const { getState, setState } = useConsents;

/** Only the newest load counts, and only if it began after the last press. */
let newestLoad = 0;

export async function loadConsents({ throwOnError = false } = {}): Promise<void> {
  // A save ends with what the server holds.
  if (getState().isSaving) return;
  const isSamePlayer = rememberPlayer();
  newestLoad += 1;
  const load = newestLoad;
  const isWanted = () => load === newestLoad && isSamePlayer();
  setState({ loading: true });
  try {
    const answer = await fetchFresh(GetNotificationsSettingsDocument);
    const settings = answer?.userNotificationSettings?.settings;
    if (!settings) throw new Error('The server told no consents');
    const stored = Object.fromEntries(
      getVisibleSourceFields(true).map((channel) => [channel, settings[channel] === true]),
    ) as Consents;
    if (isWanted()) setState({ stored, shown: stored, loading: false, error: undefined });
  } catch (error) {
    if (!isWanted()) return;
    setState({ loading: false, error });
    if (throwOnError) throw error;
  }
}

onAskAgain(() => {
  if (getState().error) void loadConsents();
});

/** Shows and saves a press. Never fails. */
export async function changeConsents(shown: Consents, channels: Channel[]): Promise<void> {
  newestLoad += 1;
  setState({ shown, waiting: channels, loading: false });
  if (getState().isSaving) return;

  const isSamePlayer = rememberPlayer();
  let isSaved = false;
  setState({ isSaving: true });
  for (let next = takeWaiting(); next; next = takeWaiting()) {
    isSaved = await send(next.consents, next.channels);
    if (!isSamePlayer()) return;
    if (isSaved) setState({ stored: next.consents });
  }
  setState({ isSaving: false });
  if (!isSaved) await settle();
}

function takeWaiting() {
  const { shown: consents, waiting: channels } = getState();
  setState({ waiting: undefined });
  return consents && channels && { consents, channels };
}

async function send(consents: Consents, channels: Channel[]): Promise<boolean> {
  const input = {
    allDisabled: channels.every((channel) => consents[channel]),
    ...Object.fromEntries(channels.map((channel) => [channel, consents[channel]])),
  };
  try {
    const { data } = await apolloClient.mutate({
      mutation: UpdateUserNotificationSettingsDocument,
      variables: { input },
    });
    assertAccepted(data?.updateUserNotificationSettings);
    return true;
  } catch {
    return false;
  }
}

/** Reads what the server has: the answer to a save may have got lost. */
async function settle(): Promise<void> {
  const isSamePlayer = rememberPlayer();
  const { shown: pressed, stored: before } = getState();
  setState({ shown: before });
  await loadConsents();
  const { shown, error } = getState();
  if (!isSamePlayer() || JSON.stringify(shown) === JSON.stringify(pressed)) return;
  showToastError(t(error ? 'errors:smthWentWrong' : 'personalArea:notificationsSettings.updateError'));
}
