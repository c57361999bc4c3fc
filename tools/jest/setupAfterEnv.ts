import { setUpTests } from 'react-native-reanimated';
import { seam } from './seam';

setUpTests();

beforeEach(() => {
  jest.useRealTimers();
  seam.reset();
});
