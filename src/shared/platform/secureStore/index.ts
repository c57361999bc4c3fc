import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';
import type { SecureStore } from './types';

export const secureStore: SecureStore = {
  async read(service) {
    const found = await getGenericPassword({ service });
    return found ? { username: found.username, password: found.password } : null;
  },
  async write(username, password, service) {
    const accessible = ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
    if (!(await setGenericPassword(username, password, { service, accessible }))) {
      throw new Error('The secure store refused an entry');
    }
  },
  async remove(service) {
    await resetGenericPassword({ service });
  },
};
