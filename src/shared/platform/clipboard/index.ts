import { setStringAsync } from 'expo-clipboard';

export type Clipboard = { write(text: string): Promise<void> };

/** Works in a browser too. */
export const clipboard: Clipboard = {
  async write(text) {
    await setStringAsync(text);
  },
};
