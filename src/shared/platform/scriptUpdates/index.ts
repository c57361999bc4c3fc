import ReactNativeBlobUtil from 'react-native-blob-util';
// The library's index brings a whole git client with it; we need its native module only.
import hotUpdate from 'react-native-ota-hot-update/src/NativeOtaHotUpdate';
import type { ScriptUpdates } from './types';

const { fs } = ReactNativeBlobUtil;

/** An earlier bundle is kept, to fall back on. */
const KEPT_BUNDLES = 2;

export const scriptUpdates: ScriptUpdates = {
  getInstalledBuild: async () => Number(await hotUpdate.getCurrentVersion(0)) || 0,
  async install({ path, build, restart }) {
    // The system may empty the cache directory at any time. A name for each build: iOS unpacks beside it.
    const archive = `${fs.dirs.DocumentDir}/scripts-${build}.zip`;
    await fs.unlink(archive).catch(() => undefined);
    await fs.mv(path, archive);
    // The last argument is optional metadata, yet Android throws when it is left out.
    if (!(await hotUpdate.setupBundlePath(archive, '.bundle', build, KEPT_BUNDLES, undefined))) {
      throw new Error('The script bundle could not be installed');
    }
    await hotUpdate.setCurrentVersion(String(build));
    if (restart) hotUpdate.restart();
  },
};
