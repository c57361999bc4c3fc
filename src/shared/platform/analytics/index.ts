import AppMetrica from '@appmetrica/react-native-analytics';
import { getAnalytics, getAppInstanceId, logEvent, setUserId } from '@react-native-firebase/analytics';
import { hasFirebase } from '../firebase';
import type { AppMetricaClient, FirebaseAnalyticsClient } from './types';

/**
 * The library takes the whole application down when it is called before its activation. What a start has to tell waits
 * for that; a build without a key never activates it, so no more than this is kept.
 */
const MOST_WAITING = 100;
let waiting: (() => void)[] | undefined = [];

function onceActivated(call: () => void): void {
  if (!waiting) call();
  else if (waiting.length < MOST_WAITING) waiting.push(call);
}

export const appMetrica: AppMetricaClient = {
  activate(apiKey) {
    AppMetrica.activate({ apiKey });
    const calls = waiting ?? [];
    waiting = undefined;
    for (const call of calls) call();
  },
  reportEvent: (name, attributes) => onceActivated(() => AppMetrica.reportEvent(name, attributes)),
  setUserProfileId: (id) => onceActivated(() => AppMetrica.setUserProfileID(id)),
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
