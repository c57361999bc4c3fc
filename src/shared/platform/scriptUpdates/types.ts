/** Newer script bundles than the one in the package. Whoever installs one has checked its signature. */
export type ScriptUpdates = {
  /** Build number of the bundle installed last; 0 when there is none. */
  getInstalledBuild(): Promise<number>;
  /** Whether this package has installed the build before. If it is gone, it was taken back: a start with it crashed. */
  wasInstalled(build: number): boolean;
  /** Installs a downloaded bundle. It runs from the next start on, which is now when `restart` is set. */
  install(bundle: { path: string; build: number; restart: boolean }): Promise<void>;
};
