/** What the device and the installed package say about themselves. */
export type Device = {
  readonly applicationId: string;
  readonly applicationName: string;
  readonly version: string;
  /** Version name with build number. */
  readonly readableVersion: string;
  readonly systemName: string;
  readonly systemVersion: string;
  readonly model: string;
  getWebViewUserAgent(): Promise<string>;
  /** Language tags, the best first; may be empty. */
  preferredLocales(): string[];
  /** The window in physical pixels, not rounded. */
  screenPixels(): { width: number; height: number };
};
