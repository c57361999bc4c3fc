import { shareAsync } from 'expo-sharing';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { createUuid } from '@/shared/lib/uuid';
import { saveToGallery } from './saveToGallery';
import type { Files } from './types';

const { fs, config } = ReactNativeBlobUtil;
const cached = (fileName: string) => `${fs.dirs.CacheDir}/${fileName}`;
const remove = (path: string): Promise<void> => fs.unlink(path).catch(() => undefined);
const isSecure = (url: string) => /^https:\/\//i.test(url);

export const files: Files = {
  async download(url, fileName, onProgress) {
    if (!isSecure(url)) throw new Error('Files are fetched over https only');
    const path = cached(fileName);
    await remove(path);
    const request = config({ path }).fetch('GET', url);
    if (onProgress) {
      request.progress((received, total) => {
        if (Number(total) > 0) onProgress(Math.min(100, (Number(received) / Number(total)) * 100));
      });
    }
    const { status, redirects } = (await request).info();
    if (status !== 200 || !(redirects ?? []).every(isSecure)) {
      await remove(path);
      throw new Error(`The file was not served as it should be (status ${status})`);
    }
    return path;
  },
  sha256: (path) => fs.hash(path, 'sha256'),
  async savePicture(picture) {
    const path = cached(`${createUuid()}-${picture.fileName}`);
    try {
      await fs.writeFile(path, picture.base64, 'base64');
      await saveToGallery(path, picture);
    } finally {
      await remove(path);
    }
  },
  async share(fileName, text) {
    const path = cached(fileName);
    try {
      await fs.writeFile(path, text, 'utf8');
      await shareAsync(`file://${path}`);
    } finally {
      await remove(path);
    }
  },
  remove: (fileName) => remove(cached(fileName)),
};
