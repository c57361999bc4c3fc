import { requireOptionalNativeModule } from 'expo';
import type { PackageInstaller } from './types';

/** Our own module, see modules/apk-installer. Only Android has it. */
const native = requireOptionalNativeModule<PackageInstaller>('ApkInstallerModule');

export const packageInstaller: PackageInstaller = {
  checkInstallPermission: async () => (await native?.checkInstallPermission()) ?? false,
  requestInstallPermission: async () => (await native?.requestInstallPermission()) ?? false,
  async installApk(path) {
    if (!native) throw new Error('This system installs no packages');
    await native.installApk(path);
  },
};
