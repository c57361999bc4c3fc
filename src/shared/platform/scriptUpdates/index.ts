import ReactNativeBlobUtil from 'react-native-blob-util';
// The library's index brings a whole git client with it; we need its native module only.
import hotUpdate from 'react-native-ota-hot-update/src/NativeOtaHotUpdate';
import { device } from '../device';
import type { ScriptUpdates } from './types';

const { fs } = ReactNativeBlobUtil;

const FOLDER = 'scripts-';
/** Names the package too: with its next one the same build may work. */
const folderOf = (build: number) => `${FOLDER}${device.readableVersion}-${build}`;

/** The running bundle is kept as well, because its pictures are read from there. */
const KEPT_BUNDLES = 2;
/** Android stores asynchronously which bundle is installed, and a restart does not wait for that. */
const WRITTEN_AFTER_MS = 500;

/** Bundles of an older package may have higher numbers: the library would keep them and delete the new one. */
async function removeLeftovers() {
  await hotUpdate.clearAllBundles(0);
  const leftovers = (await fs.ls(fs.dirs.DocumentDir)).filter((name) => name.startsWith(FOLDER));
  await Promise.all(leftovers.map((name) => fs.unlink(`${fs.dirs.DocumentDir}/${name}`)));
}

const getInstalledBuild = async () => Number(await hotUpdate.getCurrentVersion(0)) || 0;

export const scriptUpdates: ScriptUpdates = {
  getInstalledBuild,
  // The native rescue leaves the path of the bundle that it took back in the updater's metadata.
  wasTakenBack: async (build) =>
    (await hotUpdate.getUpdateMetadata(0))?.includes(`/${folderOf(build)}/`) ?? false,
  async install({ path, build, restart }) {
    if (!(await getInstalledBuild())) await removeLeftovers();
    // Not in the cache directory, which the system may empty at any time. In a folder of its own, because the library
    // unpacks beside the archive and later deletes the bundle's folder.
    const folder = `${fs.dirs.DocumentDir}/${folderOf(build)}`;
    await fs.unlink(folder).catch(() => undefined);
    await fs.mkdir(folder);
    const archive = `${folder}/scripts.zip`;
    await fs.mv(path, archive);
    // The last argument is optional metadata, but Android throws without it.
    if (!(await hotUpdate.setupBundlePath(archive, '.bundle', build, KEPT_BUNDLES, undefined))) {
      throw new Error('The script bundle could not be installed');
    }
    await hotUpdate.setCurrentVersion(String(build));
    if (!restart) return;
    await new Promise((resolve) => setTimeout(resolve, WRITTEN_AFTER_MS));
    hotUpdate.restart();
  },
};
