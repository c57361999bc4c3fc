import 'expo';
import { AppRegistry, Platform } from 'react-native';
import { App } from '@/app';
import { startRequestLog } from '@/shared/api/requestLog';
import { takeBackgroundMessage } from '../push';
import { beginStart } from '../startGuard';
import { installLocaleFallbacks } from './localeFallbacks';
import { pressByKey } from './pressByKey';
import { installSettledResults } from './settledResults';

const NAME = 'mobile';
/** By this name Android hands over a push message while no screen is there. */
const MESSAGE_TASK = 'ReactNativeFirebaseMessagingHeadlessTask';

/** Modules load when they are first used, so the order of these lines is the order of the start. */
export function startApplication(): void {
  installSettledResults();
  installLocaleFallbacks();
  if (!(globalThis as { __E2E__?: boolean }).__E2E__) startRequestLog();
  // A phone's host starts the root by this name; a browser page has no host and starts it here. A push to a closed
  // application runs these scripts without a screen: that is no start, and it needs nothing of the application.
  AppRegistry.registerComponent(NAME, () => {
    beginStart();
    return App;
  });
  if (Platform.OS === 'android') AppRegistry.registerHeadlessTask(MESSAGE_TASK, () => takeBackgroundMessage);
  if (Platform.OS !== 'web') return;
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById('root') });
  // On its way down: what is pressed keeps the event to itself.
  document.addEventListener('keydown', pressByKey, true);
}
