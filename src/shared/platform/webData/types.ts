export type WebData = {
  /** Deletes the cookies and all other data that embedded web pages have stored. */
  clear(): Promise<void>;
};
