import ReactNativeBlobUtil from 'react-native-blob-util';
// The library's index brings a whole git client with it; we need its native module only.
import hotUpdate from 'react-native-ota-hot-update/src/NativeOtaHotUpdate';
import { device } from '../device';
import { storage } from '../storage';
import type { ScriptUpdates } from './types';

const { fs } = ReactNativeBlobUtil;

const INSTALLED = 'installedScripts';
/**
 * The builds that this package has installed, stored with an id of the package: after an update, or on another phone,
 * the bundles are gone without a crash.
 */
function readInstalled(): string[] {
  const here = `${device.readableVersion} ${fs.dirs.DocumentDir}`;
  const installed = storage.getString(INSTALLED)?.split('|') ?? [];
  return installed[0] === here ? installed : [here];
}

const FOLDER = 'scripts-';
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
  wasInstalled: (build) => readInstalled().includes(String(build)),
  async install({ path, build, restart }) {
    if (!(await getInstalledBuild())) await removeLeftovers();
    // Not in the cache directory, which the system may empty at any time. In a folder of its own, because the library
    // unpacks beside the archive and later deletes the bundle's folder.
    const folder = `${fs.dirs.DocumentDir}/${FOLDER}${build}`;
    await fs.unlink(folder).catch(() => undefined);
    await fs.mkdir(folder);
    const archive = `${folder}/scripts.zip`;
    await fs.mv(path, archive);
    // The last argument is optional metadata, but Android throws without it.
    if (!(await hotUpdate.setupBundlePath(archive, '.bundle', build, KEPT_BUNDLES, undefined))) {
      throw new Error('The script bundle could not be installed');
    }
    await hotUpdate.setCurrentVersion(String(build));
    storage.set(INSTALLED, [...readInstalled(), build].join('|'));
    if (!restart) return;
    await new Promise((resolve) => setTimeout(resolve, WRITTEN_AFTER_MS));
    hotUpdate.restart();
  },
};
