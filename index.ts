import { startApplication } from '@/app/runtime';

// In a browser the bundle's script ends first: errors are created while libraries load, and with the developer tools
// open each makes the browser parse the running script once more, all of it.
if (process.env.EXPO_OS === 'web') queueMicrotask(() => startApplication());
else startApplication();
