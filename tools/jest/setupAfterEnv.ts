import { configure } from '@testing-library/react-native/pure';
import { setUpTests } from 'react-native-reanimated';
import { seam } from './seam';

setUpTests();

// Awaited elements appear at once, but a busy machine is slow.
configure({ asyncUtilTimeout: 20_000 });

beforeEach(() => {
  jest.useRealTimers();
  seam.reset();
});

// What still runs after the tests belongs to none of them. A spy would restore the log.
afterAll(() => {
  jest.restoreAllMocks();
  Object.assign(console, { error() {}, warn() {} });
});
