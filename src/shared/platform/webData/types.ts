export type WebData = {
  /** Forgets the cookies and everything else that embedded web pages have stored. */
  clear(): Promise<void>;
};
