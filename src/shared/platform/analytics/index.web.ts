import { installationId } from '../installationId';
import type { AppMetricaClient, FirebaseAnalyticsClient } from './types';

/** In development there is no outside service: the console shows what a phone would send. */
const tell = (service: string, what: string, details?: unknown) =>
  console.info(`[analytics] ${service}: ${what}`, ...(details === undefined ? [] : [details]));

export const appMetrica: AppMetricaClient = {
  activate: () => tell('AppMetrica', 'activated'),
  reportEvent: (name, attributes) => tell('AppMetrica', name, attributes),
  setUserProfileId: (id) => tell('AppMetrica', 'user', id ?? null),
};

export const firebaseAnalytics: FirebaseAnalyticsClient = {
  isAvailable: () => true,
  logEvent: (name, parameters) => tell('Firebase', name, parameters),
  setUserId: (id) => tell('Firebase', 'user', id),
  getAppInstanceId: async () => installationId(),
};
