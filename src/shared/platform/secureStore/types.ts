export type Credentials = { username: string; password: string };

/**
 * The system's secure store, with one entry per service name; without a name, the default entry. Entries can be read
 * after the first unlock and never leave this device. Every call rejects on failure.
 */
export type SecureStore = {
  read(service?: string): Promise<Credentials | null>;
  write(username: string, password: string, service?: string): Promise<void>;
  remove(service?: string): Promise<void>;
};
