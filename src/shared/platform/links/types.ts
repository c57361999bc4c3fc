/** Opens links, and receives those that open the application. */
export type Links = {
  canOpen(url: string): Promise<boolean>;
  /** Rejects when nothing on the device opens the link, and for links that could run code or read files. */
  open(url: string): Promise<void>;
  /** The link that started the application. */
  initialUrl(): Promise<string | null>;
  /** Links that arrive while the application runs. */
  subscribe(listener: (url: string) => void): () => void;
};
