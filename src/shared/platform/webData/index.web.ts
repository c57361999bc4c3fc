import type { WebData } from './types';

/** A page can only delete the cookies of its own host; other origins' data is out of reach. */
export const webData: WebData = {
  async clear() {
    for (const cookie of document.cookie.split('; ')) {
      // biome-ignore lint/suspicious/noDocumentCookie: not every browser has the cookie store
      document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
    }
  },
};
