import {
  getApplicationName,
  getBundleId,
  getModel,
  getReadableVersion,
  getSystemName,
  getSystemVersion,
  getUserAgent,
  getVersion,
} from 'react-native-device-info';
import { getLocales } from 'react-native-localize';
import { screenPixels } from './screenPixels';
import type { Device } from './types';

export const device: Device = {
  applicationId: getBundleId(),
  applicationName: getApplicationName(),
  version: getVersion(),
  readableVersion: getReadableVersion(),
  systemName: getSystemName(),
  systemVersion: getSystemVersion(),
  model: getModel(),
  getWebViewUserAgent: getUserAgent,
  preferredLocales: () => getLocales().map((locale) => locale.languageTag),
  screenPixels,
};
