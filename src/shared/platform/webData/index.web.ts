import type { WebData } from './types';

/** A page reaches the cookies of its own host only; what frames of other origins store is theirs. */
export const webData: WebData = {
  async clear() {
    for (const cookie of document.cookie.split('; ')) {
      // biome-ignore lint/suspicious/noDocumentCookie: not every browser has the cookie store
      document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
    }
  },
};
