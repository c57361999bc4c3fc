/** Product events. Calls return at once; events from before the activation wait for it. */
export type AppMetricaClient = {
  activate(apiKey: string): void;
  reportEvent(name: string, attributes?: Record<string, unknown>): void;
  setUserProfileId(id: string | undefined): void;
};

export type FirebaseAnalyticsClient = {
  /** Whether this build has Firebase at all. */
  isAvailable(): boolean;
  logEvent(name: string, parameters?: Record<string, string>): void;
  setUserId(id: string | null): void;
  /** Id of this installation; empty when there is none. */
  getAppInstanceId(): Promise<string>;
};
