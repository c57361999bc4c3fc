/** Tells from which advertisement an installation came. */
export type Attribution = {
  /** Data of the installation, told some time after each start; register before `start`. */
  onInstallConversion(listener: (data: Record<string, unknown>) => void): void;
  start(options: { devKey: string; appId?: string }): Promise<void>;
  collectDeviceIds(): void;
  setCustomerUserId(id: string): void;
  /** The service's number of this installation; may be empty, may never come. */
  getInstallationId(): Promise<string>;
  /** Asks the player whether other companies' advertising may follow them, where the system wants that. */
  requestTrackingPermission(): Promise<void>;
};
