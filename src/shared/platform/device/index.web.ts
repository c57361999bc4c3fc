import Constants from 'expo-constants';
import { screenPixels } from './screenPixels';
import type { Device } from './types';

const version = Constants.expoConfig?.version ?? '1.0.0';

export const device: Device = {
  applicationId: Constants.expoConfig?.extra?.applicationId ?? 'web',
  applicationName: Constants.expoConfig?.name ?? document.title,
  version,
  readableVersion: `${version}.0`,
  systemName: 'Web',
  systemVersion: '',
  model: 'Browser',
  getWebViewUserAgent: async () => navigator.userAgent,
  preferredLocales: () => [...navigator.languages],
  screenPixels,
};
