import { requireOptionalNativeModule } from 'expo';
import type { WebData } from './types';

/** Our own module, see modules/web-data. */
const native = requireOptionalNativeModule<WebData>('WebDataModule');

export const webData: WebData = {
  clear: async () => native?.clear(),
};
