import { errorReporting } from '@/shared/platform/errorReporting';
import { files } from '@/shared/platform/files';
import { links } from '@/shared/platform/links';
import { packageInstaller } from '@/shared/platform/packageInstaller';
import { createAppStore } from '@/shared/session';
import { showToastError } from '@/shared/ui';

type StandardUpdateState = {
  /** The player skipped an optional update; until the next start. */
  isDismissed: boolean;
  isDownloading: boolean;
  /** In percent. */
  downloadProgress: number;
  dismissUpdate: () => void;
  /** Fetches the package and hands it to the system's installer. Never fails. */
  startUpdate: (link: string, errorText: string) => Promise<void>;
};

const PACKAGE_FILE = 'app-update.apk';

async function installByHand(link: string) {
  if (!/^https:\/\//i.test(link)) throw new Error('Packages are fetched over https only');
  await links.open(link);
}

let running = false;

export const useStandardUpdate = createAppStore<StandardUpdateState>((set) => {
  async function update(link: string) {
    const isAllowed =
      (await packageInstaller.checkInstallPermission()) ||
      (await packageInstaller.requestInstallPermission());
    if (!isAllowed) return installByHand(link);

    set({ isDownloading: true, downloadProgress: 0 });
    const path = await files.download(link, PACKAGE_FILE, (downloadProgress) => set({ downloadProgress }));
    set({ isDownloading: false, downloadProgress: 100 });
    await packageInstaller.installApk(path);
  }

  return {
    isDismissed: false,
    isDownloading: false,
    downloadProgress: 0,
    dismissUpdate: () => set({ isDismissed: true }),
    startUpdate: async (link, errorText) => {
      if (running) return;
      running = true;
      try {
        await update(link);
      } catch (error) {
        console.error('[StandardUpdate] Error:', error);
        set({ isDownloading: false, downloadProgress: 0 });
        showToastError(errorText);
        errorReporting.captureException(error);
      } finally {
        running = false;
      }
    },
  };
});
