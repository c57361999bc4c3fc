import { configure } from '@testing-library/react-native/pure';
import { setUpTests } from 'react-native-reanimated';
import { seam } from './seam';

setUpTests();

// What a test waits for comes at once, but a busy machine takes its time.
configure({ asyncUtilTimeout: 10_000 });

beforeEach(() => {
  jest.useRealTimers();
  seam.reset();
});
