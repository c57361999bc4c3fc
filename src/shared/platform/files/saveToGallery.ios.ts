import { Asset, requestPermissionsAsync } from 'expo-media-library';

export async function saveToGallery(path: string): Promise<void> {
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) throw new Error('Storage permission denied');
  await Asset.create(`file://${path}`);
}
