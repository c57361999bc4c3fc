import { storage } from '../storage';
import type { ScriptUpdates } from './types';

const KEY = 'installedScriptBuild';

/** A page gets the newest scripts by reloading. */
export const scriptUpdates: ScriptUpdates = {
  getInstalledBuild: async () => storage.getNumber(KEY) ?? 0,
  wasTakenBack: async () => false,
  async install({ build, restart }) {
    storage.set(KEY, build);
    if (restart) location.reload();
  },
};
