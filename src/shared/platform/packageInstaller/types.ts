/** Installs packages that come from outside a store. Where there is no such thing, nothing is ever allowed. */
export type PackageInstaller = {
  checkInstallPermission(): Promise<boolean>;
  /** Shows the system's page for the permission; true when it is given afterwards. */
  requestInstallPermission(): Promise<boolean>;
  /** Hands a package of the cache directory to the system's installer, which checks who signed it. */
  installApk(path: string): Promise<void>;
};
