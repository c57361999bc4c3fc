export type AttestationProviders = {
  android: 'playIntegrity' | 'debug';
  apple: 'appAttest' | 'debug';
};

/** Proof that a request comes from the genuine application on a genuine device. Each call rejects on failure. */
export type Attestation = {
  start(providers: AttestationProviders): Promise<void>;
  /** A token that is still valid is returned again. */
  getToken(): Promise<string>;
};
