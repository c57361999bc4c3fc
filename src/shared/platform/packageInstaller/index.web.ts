import type { PackageInstaller } from './types';

/** A browser's installer is its list of downloads. */
export const packageInstaller: PackageInstaller = {
  checkInstallPermission: async () => true,
  requestInstallPermission: async () => true,
  async installApk(path) {
    const link = document.createElement('a');
    Object.assign(link, { href: path, download: 'app-update.apk' });
    link.click();
  },
};
