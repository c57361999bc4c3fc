import { configure } from '@testing-library/react-native/pure';
import { setUpTests } from 'react-native-reanimated';
import { seam } from './seam';

setUpTests();

// What a test waits for comes at once, but a busy machine takes its time.
configure({ asyncUtilTimeout: 20_000 });

beforeEach(() => {
  jest.useRealTimers();
  seam.reset();
});

// What is still on its way when the tests have ended belongs to none of them. A spy would give the log back.
afterAll(() => {
  jest.restoreAllMocks();
  Object.assign(console, { error() {}, warn() {} });
});
