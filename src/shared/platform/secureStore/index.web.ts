import type { Credentials, SecureStore } from './types';

// A browser has no secure store. In development only demo players sign in, so the page's storage is enough.
const keyOf = (service = '') => `mobile-secure:${service}`;

export const secureStore: SecureStore = {
  async read(service) {
    const text = localStorage.getItem(keyOf(service));
    return text === null ? null : (JSON.parse(text) as Credentials);
  },
  async write(username, password, service) {
    localStorage.setItem(keyOf(service), JSON.stringify({ username, password }));
  },
  async remove(service) {
    localStorage.removeItem(keyOf(service));
  },
};
