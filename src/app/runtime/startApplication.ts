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
/** Android calls this task for a push message while the application has no screen. */
const MESSAGE_TASK = 'ReactNativeFirebaseMessagingHeadlessTask';

/** Modules load when they are first used, so the order of these lines is the order of the start. */
export function startApplication(): void {
  installSettledResults();
  installLocaleFallbacks();
  if (!(globalThis as { __E2E__?: boolean }).__E2E__) startRequestLog();
  // A phone starts the root component by this name; in a browser we start it ourselves. A push to a closed
  // application runs this script without a screen, so the application must not load before the root starts.
  AppRegistry.registerComponent(NAME, () => {
    beginStart();
    return App;
  });
  if (Platform.OS === 'android') AppRegistry.registerHeadlessTask(MESSAGE_TASK, () => takeBackgroundMessage);
  if (Platform.OS !== 'web') return;
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById('root') });
  // In the capture phase, because pressed elements stop the event.
  document.addEventListener('keydown', pressByKey, true);
}
