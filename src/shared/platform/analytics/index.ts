import AppMetrica from '@appmetrica/react-native-analytics';
import { getAnalytics, getAppInstanceId, logEvent, setUserId } from '@react-native-firebase/analytics';
import { hasFirebase } from '../firebase';
import { links } from '../links';
import type { AppMetricaClient, FirebaseAnalyticsClient } from './types';
import { withoutToken } from './withoutToken';

/**
 * The library crashes the application when it is called before its activation, so earlier events wait. A build
 * without a key never activates it, so no more than this is kept.
 */
const MOST_WAITING = 100;
let waiting: (() => void)[] | undefined = [];

function onceActivated(call: () => void): void {
  if (!waiting) call();
  else if (waiting.length < MOST_WAITING) waiting.push(call);
}

/** The library's own tracking would send links unmasked. */
async function trackLinks(): Promise<void> {
  const report = (link: string) => AppMetrica.reportAppOpen(withoutToken(link));
  links.subscribe(report);
  const launchLink = await links.initialUrl();
  if (launchLink) report(launchLink);
}

export const appMetrica: AppMetricaClient = {
  activate(apiKey) {
    AppMetrica.activate({ apiKey, appOpenTrackingEnabled: false });
    void trackLinks();
    const calls = waiting ?? [];
    waiting = undefined;
    for (const call of calls) call();
  },
  reportEvent: (name, attributes) => onceActivated(() => AppMetrica.reportEvent(name, attributes)),
  setUserProfileId: (id) => onceActivated(() => AppMetrica.setUserProfileID(id)),
};

export const firebaseAnalytics: FirebaseAnalyticsClient = {
  isAvailable: hasFirebase,
  logEvent(name, parameters) {
    if (hasFirebase()) logEvent(getAnalytics(), name, parameters);
  },
  setUserId(id) {
    if (hasFirebase()) void setUserId(getAnalytics(), id);
  },
  getAppInstanceId: async () => (hasFirebase() ? ((await getAppInstanceId(getAnalytics())) ?? '') : ''),
};
