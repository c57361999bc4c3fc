/** Install attribution: which advertisement led to the installation. */
export type Attribution = {
  /** Called with the attribution data some time after each start; register before `start`. */
  onInstallConversion(listener: (data: Record<string, unknown>) => void): void;
  start(options: { devKey: string; appId?: string }): Promise<void>;
  collectDeviceIds(): void;
  setCustomerUserId(id: string): void;
  /** The service's id of this installation. It may be empty, and the promise may never resolve. */
  getInstallationId(): Promise<string>;
  /** Asks the player for permission to track him, where the system demands that. */
  requestTrackingPermission(): Promise<void>;
};
