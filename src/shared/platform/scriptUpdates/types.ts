/** Script bundles that are newer than the one in the package. Callers check the signature first. */
export type ScriptUpdates = {
  /** Build number of the bundle installed last; 0 when there is none. */
  getInstalledBuild(): Promise<number>;
  /** Whether the build was removed because the application crashed while it started with it. */
  wasTakenBack(build: number): Promise<boolean>;
  /** Installs a downloaded bundle. It runs from the next start on; `restart` starts it now. */
  install(bundle: { path: string; build: number; restart: boolean }): Promise<void>;
};
