import { installationId } from '../installationId';
import type { Push, PushData, PushMessage } from './types';

/**
 * Notifications of the page. There is no push service: a test, or a developer in the console, sends a message with
 * `dispatchEvent(new CustomEvent('push-message', { detail: { title, body, data } }))`.
 */
const opened = new Set<(data: PushData) => void>();

export const push: Push = {
  requestUserPermission: async () =>
    'Notification' in globalThis && (await Notification.requestPermission()) === 'granted',
  getFcmToken: async () => installationId(),
  getSystemToken: async () => installationId(),
  onTokenRefresh: () => () => undefined,
  onMessage(listener) {
    const receive = (event: Event) => {
      const message = (event as CustomEvent<Partial<PushMessage>>).detail;
      listener({ ...message, data: message.data ?? {} });
    };
    addEventListener('push-message', receive);
    return () => removeEventListener('push-message', receive);
  },
  // A page in the background still runs: its messages reach the listener above.
  setBackgroundHandler() {},
  getInitialData: async () => null,
  onOpened(listener) {
    opened.add(listener);
    return () => void opened.delete(listener);
  },
  async createChannel() {},
  async show({ title = '', body, picture, data }) {
    const notification = new Notification(title, { body, icon: picture });
    notification.onclick = () => {
      window.focus();
      for (const listener of opened) listener(data);
    };
  },
};

export type { PushData, PushMessage } from './types';
