import { PermissionsAndroid, Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import type { Picture } from './types';

/** From this version on pictures can be saved without a permission. */
const SCOPED_STORAGE = 29;

export async function saveToGallery(path: string, { fileName, mimeType }: Picture): Promise<void> {
  if (Number(Platform.Version) < SCOPED_STORAGE) {
    const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
    const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
    if (answer !== PermissionsAndroid.RESULTS.GRANTED) throw new Error('Storage permission denied');
  }
  const entry = { name: fileName, parentFolder: '', mimeType };
  await ReactNativeBlobUtil.MediaCollection.copyToMediaStore(entry, 'Image', path);
}
