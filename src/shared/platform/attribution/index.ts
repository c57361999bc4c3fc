import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import appsFlyer from 'react-native-appsflyer';
import type { Attribution } from './types';

export const attribution: Attribution = {
  onInstallConversion(listener) {
    appsFlyer.onInstallConversionData(({ status, data }) => {
      if (status === 'success') listener(data);
    });
  },
  async start({ devKey, appId }) {
    await appsFlyer.initSdk({
      devKey,
      appId,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: 60,
    });
  },
  collectDeviceIds() {
    // The library has these two on Android only.
    if (Platform.OS !== 'android') return;
    appsFlyer.setCollectIMEI(true);
    appsFlyer.setCollectAndroidID(true);
  },
  setCustomerUserId: (id) => appsFlyer.setCustomerUserId(id),
  getInstallationId: () =>
    new Promise((resolve, reject) => {
      appsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),
  async requestTrackingPermission() {
    await requestTrackingPermissionsAsync();
  },
};
