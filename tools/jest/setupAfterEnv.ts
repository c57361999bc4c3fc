import { setUpTests } from 'react-native-reanimated';
import { seam } from './seam';

setUpTests();

beforeEach(() => seam.reset());
