import ReactNativeBlobUtil from 'react-native-blob-util';
// The library's index brings a whole git client with it; we need its native module only.
import hotUpdate from 'react-native-ota-hot-update/src/NativeOtaHotUpdate';
import { device } from '../device';
import { storage } from '../storage';
import type { ScriptUpdates } from './types';

const { fs } = ReactNativeBlobUtil;

const INSTALLED = 'installedScripts';
/**
 * The builds that this package has installed, behind a mark of its own: another package, or this one on another phone,
 * has lost its bundles without a crash.
 */
function readInstalled(): string[] {
  const here = `${device.readableVersion} ${fs.dirs.DocumentDir}`;
  const installed = storage.getString(INSTALLED)?.split('|') ?? [];
  return installed[0] === here ? installed : [here];
}

const FOLDER = 'scripts-';
/** The bundle that runs is kept: its pictures are read from there. */
const KEPT_BUNDLES = 2;
/** Android writes down which bundle is installed a tenth of a second later, and a restart does not wait for it. */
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
    // The system may empty the cache directory at any time. In a folder of its own, since the library unpacks beside
    // the archive and later deletes the folder that the bundle lies in.
    const folder = `${fs.dirs.DocumentDir}/${FOLDER}${build}`;
    await fs.unlink(folder).catch(() => undefined);
    await fs.mkdir(folder);
    const archive = `${folder}/scripts.zip`;
    await fs.mv(path, archive);
    // The last argument is optional metadata, yet Android throws when it is left out.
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
