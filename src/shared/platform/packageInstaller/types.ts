/** Installs packages that come from outside a store. Without such packages, nothing is ever allowed. */
export type PackageInstaller = {
  checkInstallPermission(): Promise<boolean>;
  /** Opens the system's settings page for the permission; resolves with true when it is granted afterwards. */
  requestInstallPermission(): Promise<boolean>;
  /** Passes a package of the cache directory to the system's installer, which checks its signature. */
  installApk(path: string): Promise<void>;
};
