import { startApplication } from '@/app/runtime';

// In a browser the application starts after the bundle's script has ended. Libraries create errors while they load,
// and with the developer tools open each error makes the browser parse the running script again.
if (process.env.EXPO_OS === 'web') queueMicrotask(() => startApplication());
else startApplication();
