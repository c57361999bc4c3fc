import 'expo';
import { App } from '@/app';
import { installLocaleFallbacks, installSettledResults, registerRoot } from '@/app/runtime';
import { startRequestLog } from '@/shared/api/requestLog';

// Modules load when they are first used, so the order of these lines is the order of the start.
installSettledResults();
const root = App;
installLocaleFallbacks();
if (!(globalThis as { __E2E__?: boolean }).__E2E__) startRequestLog();
registerRoot('mobile', root);
