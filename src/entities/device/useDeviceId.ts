import { apolloClient, getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { deviceLanguage } from '@/shared/i18n';
import { SERVER_PLATFORM } from '@/shared/lib/serverPlatform';
import { createUuid } from '@/shared/lib/uuid';
import { device } from '@/shared/platform/device';
import { errorReporting } from '@/shared/platform/errorReporting';
import { storage } from '@/shared/platform/storage';
import { createAppStore } from '@/shared/session';
import { LinkDeviceToUserDocument, RegisterDeviceDocument } from './api/device.federated';

const ID_KEY = 'deviceId';
const REGISTERED_KEY = 'deviceRegistered';
const AUTHENTICATED_KEY = 'deviceAuthenticated';

type Identity = {
  /** Made on the first start, replaced once by the id that the server gives at registration. */
  deviceId: string;
  /** True for the whole first run of the installation. */
  isFirstSession: boolean;
  isRegistered: boolean;
};

type DeviceState = Identity & {
  /** A player has signed in on this device at least once. */
  hasAuthenticatedBefore: boolean;
  /** The registered device id; callers share one registration. Fails when the registration fails. */
  ensureDeviceRegistered(): Promise<string>;
  /** The same for the start: never fails. */
  registerDevice(): Promise<void>;
  /** True only for the first sign-in on this device. */
  markAuthenticated(): boolean;
  /** Never fails. */
  linkDeviceToUser(fcmToken: string, userId: number): Promise<void>;
};

let registration: Promise<string> | undefined;

export const useDeviceId = createAppStore<DeviceState>((set, get) => ({
  ...loadIdentity(),
  hasAuthenticatedBefore: storage.getBoolean(AUTHENTICATED_KEY) ?? false,

  async ensureDeviceRegistered() {
    if (get().isRegistered) return get().deviceId;
    registration ??= requestRegistration(get().deviceId)
      .catch((failure) => {
        if (getGraphQLErrorKey(failure) !== PamGraphQLErrorKey.DEVICE_ALREADY_EXISTS) throw failure;
        // An earlier request has registered it, but the answer with the server's id got lost.
        return requestRegistration(createUuid());
      })
      .then((deviceId) => {
        storage.set(ID_KEY, deviceId);
        storage.set(REGISTERED_KEY, true);
        set({ deviceId, isRegistered: true });
        return deviceId;
      })
      .finally(() => {
        registration = undefined;
      });
    return registration;
  },

  async registerDevice() {
    try {
      await get().ensureDeviceRegistered();
    } catch (failure) {
      errorReporting.captureException(failure);
    }
  },

  markAuthenticated() {
    if (get().hasAuthenticatedBefore) return false;
    storage.set(AUTHENTICATED_KEY, true);
    set({ hasAuthenticatedBefore: true });
    return true;
  },

  async linkDeviceToUser(fcmToken, userId) {
    const input = { deviceId: get().deviceId, userId, fcmToken };
    try {
      await apolloClient.mutate({ mutation: LinkDeviceToUserDocument, variables: { input } });
    } catch (failure) {
      errorReporting.captureException(failure);
    }
  },
}));

function loadIdentity(): Identity {
  const deviceId = storage.getString(ID_KEY);
  if (!deviceId) {
    const newId = createUuid();
    storage.set(REGISTERED_KEY, false);
    storage.set(ID_KEY, newId);
    return { deviceId: newId, isFirstSession: true, isRegistered: false };
  }
  // Installations that are older than this flag had registered before they stored an id.
  const isRegistered = storage.getBoolean(REGISTERED_KEY) ?? true;
  storage.set(REGISTERED_KEY, isRegistered);
  return { deviceId, isFirstSession: false, isRegistered };
}

async function requestRegistration(deviceId: string): Promise<string> {
  const input = {
    deviceId,
    os: SERVER_PLATFORM,
    runtime: 'hermes',
    appName: device.applicationName,
    appVersion: device.readableVersion,
    environment: deviceLanguage,
  };
  const { data } = await apolloClient.mutate({ mutation: RegisterDeviceDocument, variables: { input } });
  const registeredId = data?.registerDevice?.deviceId;
  if (!registeredId) throw new Error('RegisterDevice returned no deviceId');
  return registeredId;
}
