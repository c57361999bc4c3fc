import AppMetrica from '@appmetrica/react-native-analytics';
import { getAnalytics, getAppInstanceId, logEvent, setUserId } from '@react-native-firebase/analytics';
import { hasFirebase } from '../firebase';
import type { AppMetricaClient, FirebaseAnalyticsClient } from './types';

export const appMetrica: AppMetricaClient = {
  activate: (apiKey) => AppMetrica.activate({ apiKey }),
  reportEvent: (name, attributes) => AppMetrica.reportEvent(name, attributes),
  setUserProfileId: (id) => AppMetrica.setUserProfileID(id),
};

export const firebaseAnalytics: FirebaseAnalyticsClient = {
  logEvent(name, parameters) {
    if (hasFirebase()) logEvent(getAnalytics(), name, parameters);
  },
  setUserId(id) {
    if (hasFirebase()) void setUserId(getAnalytics(), id);
  },
  getAppInstanceId: async () => (hasFirebase() ? ((await getAppInstanceId(getAnalytics())) ?? '') : ''),
};
