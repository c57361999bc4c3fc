import { Platform } from 'react-native';
import { apolloClient, isMissing } from '@/shared/api';
import { AppConfig, getDeeplinkScheme } from '@/shared/config';
import { t } from '@/shared/i18n';
import { device } from '@/shared/platform/device';
import { errorReporting } from '@/shared/platform/errorReporting';
import { files } from '@/shared/platform/files';
import { lifecycle } from '@/shared/platform/lifecycle';
import { scriptUpdates } from '@/shared/platform/scriptUpdates';
import { createAppStore } from '@/shared/session';
import { showToastError } from '@/shared/ui';
import { GetMobileUpdatesDocument } from '../api/mobileUpdates.federated';
import { isSignedBundle } from './bundleSignature';
import { getHigherVersion, normalizeVersion, selectOtaUpdate } from './versions';

type ScriptUpdate = { url: string; build: number; force: boolean };

type OtaUpdateState = {
  /** A forced update has begun. It ends with a restart, also when it fails. */
  forceUpdateInProgress: boolean;
  /** In percent. */
  updateProgress: number;
  /** Looks for a newer script bundle and installs it. Never fails. */
  checkUpdates: () => Promise<void>;
  /** The same, if the last check got no answer. */
  checkMissedUpdates: () => void;
};

/** Browsers get the bundle for Android. */
const platform = Platform.OS === 'ios' ? 'ios' : 'android';

let running: Promise<void> | undefined;
let isAnswered = true;
let missingKeyReported = false;

export const useOtaUpdate = createAppStore<OtaUpdateState>((set, get) => {
  async function install({ url, build, force }: ScriptUpdate) {
    try {
      const path = await files.download(url, 'script-update', (updateProgress) => set({ updateProgress }));
      const [sha256, signature] = await Promise.all([files.sha256(path), fetchText(`${url}.sig`)]);
      const bundle = {
        brand: getDeeplinkScheme(),
        platform,
        version: device.version,
        build,
        sha256,
      } as const;
      if (!isSignedBundle(bundle, signature, AppConfig.OTA_PUBLIC_KEY)) {
        throw new Error('The script bundle is not signed for this build');
      }
      await scriptUpdates.install({ path, build, restart: force });
    } catch (error) {
      showToastError(t('forceUpdatePage:errorToast'));
      throw error;
    }
  }

  async function check() {
    try {
      isAnswered = false;
      // A push message may start the application before the phone is first unlocked. What is installed can't be read
      // then, and nothing can be written.
      if (lifecycle.current() === 'background') return;
      const update = await findUpdate();
      isAnswered = true;
      if (!update) return;
      if (!AppConfig.OTA_PUBLIC_KEY) return reportMissingKey();
      if (await scriptUpdates.wasTakenBack(update.build))
        throw new Error(`Script build ${update.build} was taken back: the application crashed with it`);
      if (update.force) set({ forceUpdateInProgress: true });
      await install(update);
    } catch (error) {
      console.error('Unable to proccess OTA update:', error);
      errorReporting.captureException(error);
    }
  }

  return {
    forceUpdateInProgress: false,
    updateProgress: 0,
    checkUpdates: () => {
      // The guard mounts again after maintenance, perhaps during a download.
      running ??= check().finally(() => {
        running = undefined;
      });
      return running;
    },
    checkMissedUpdates() {
      if (!isAnswered && !running) void get().checkUpdates();
    },
  };
});

async function findUpdate(): Promise<ScriptUpdate | undefined> {
  const { data, error } = await apolloClient.query({
    query: GetMobileUpdatesDocument,
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  if (error && (!data || isMissing(error, 'otaUpdates'))) throw error;
  const update = selectOtaUpdate(data?.getAppConfig?.data?.otaUpdates, device.version);
  const build = normalizeVersion(update?.buildNumber);
  const url = (platform === 'ios' ? update?.iosBundle : update?.androidBundle)?.url;
  if (!build || !url) return undefined;
  const present = getHigherVersion(await scriptUpdates.getInstalledBuild(), AppConfig.OTA_BUNDLE_VERSION);
  return normalizeVersion(present) < build ? { url, build, force: update?.forceUpdate === true } : undefined;
}

async function fetchText(url: string): Promise<string> {
  const response = await fetch(url);
  if (response.status !== 200) throw new Error(`The signature was not served (status ${response.status})`);
  return response.text();
}

function reportMissingKey() {
  if (missingKeyReported) return;
  missingKeyReported = true;
  errorReporting.captureException(new Error('Script updates are not installed: OTA_PUBLIC_KEY is not set'));
}
