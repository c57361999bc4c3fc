import hotUpdate from 'react-native-ota-hot-update';
import type { ScriptUpdates } from './types';

export const scriptUpdates: ScriptUpdates = {
  getInstalledBuild: async () => (await hotUpdate.getCurrentVersion()) || 0,
  async install({ path, build, restart }) {
    if (!(await hotUpdate.setupBundlePath(path, undefined, build))) {
      throw new Error('The script bundle could not be installed');
    }
    await hotUpdate.setCurrentVersion(build);
    if (restart) await hotUpdate.resetApp();
  },
};
