import { getApp } from '@react-native-firebase/app';
import {
  type AppCheck,
  getToken,
  initializeAppCheck,
  ReactNativeFirebaseAppCheckProvider,
} from '@react-native-firebase/app-check';
import type { Attestation } from './types';

let appCheck: AppCheck | undefined;

export const attestation: Attestation = {
  async start({ android, apple }) {
    const provider = new ReactNativeFirebaseAppCheckProvider();
    provider.configure({ android: { provider: android }, apple: { provider: apple } });
    appCheck = await initializeAppCheck(getApp(), { provider, isTokenAutoRefreshEnabled: false });
  },
  async getToken() {
    if (!appCheck) throw new Error('Device attestation has not started');
    return (await getToken(appCheck, false)).token;
  },
};
