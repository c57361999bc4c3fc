import { storeTrackingTags, useDeviceId } from '@/entities/device';
import { sendAppMetricaFirstSessionEvent } from '@/shared/analytics';
import { AppConfig } from '@/shared/config';
import { appMetrica } from '@/shared/platform/analytics';
import { attribution } from '@/shared/platform/attribution';
import { errorReporting } from '@/shared/platform/errorReporting';
import { supportChat } from '@/shared/platform/supportChat';

export function AppsflyerInit(): void {
  const { APPSFLYER_ID, APPSFLYER_APP_ID } = AppConfig;
  if (!APPSFLYER_ID) return;
  attribution.onInstallConversion(storeTrackingTags);
  attribution.start({ devKey: APPSFLYER_ID, appId: APPSFLYER_APP_ID }).then(
    () => attribution.collectDeviceIds(),
    (failure: unknown) => {
      console.error(failure);
      errorReporting.captureException(failure);
    },
  );
}

export function initFreshchat(): void {
  supportChat.start({
    appId: AppConfig.FRESHWORKS_CHAT_APP_ID,
    appKey: AppConfig.FRESHWORKS_CHAT_APP_KEY,
    domain: AppConfig.FRESHWORKS_CHAT_DOMAIN,
  });
}

export function AppMetricaInit(): void {
  if (AppConfig.APPMETRICA_API_KEY) appMetrica.activate(AppConfig.APPMETRICA_API_KEY);
  else errorReporting.captureException(new Error('APPMETRICA_API_KEY is not defined'));
}

/** In this order: the player's answer about tracking comes before analytics starts. */
export async function startOutsideServices(): Promise<void> {
  AppsflyerInit();
  initFreshchat();
  await attribution.requestTrackingPermission();
  AppMetricaInit();
  if (useDeviceId.getState().isFirstSession) sendAppMetricaFirstSessionEvent();
}
