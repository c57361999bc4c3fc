/** "observe": both proofs are sent; "enabled": device attestation alone may be enough; "off": reCAPTCHA only. */
export type AppCheckMode = 'off' | 'observe' | 'enabled';

/** What the server's configuration says about the proof of verified operations. */
export type RecaptchaConfig = {
  readonly enabled: boolean;
  readonly siteKey: string | null;
  readonly appCheckMode: AppCheckMode;
};
