export type Picture = { fileName: string; mimeType: string; base64: string };

/** Files of the cache directory, and ways to save or share them. Each call rejects on failure. */
export type Files = {
  /**
   * Downloads a file into the cache directory, replacing one of the same name, and resolves with its path. Only https
   * is accepted, also for redirects, and only status 200. Progress is in percent; there is none when the server does
   * not send the size.
   */
  download(url: string, fileName: string, onProgress?: (percent: number) => void): Promise<string>;
  /** In hexadecimal digits. */
  sha256(path: string): Promise<string>;
  /** Saves a picture in the device's gallery, after asking for permission where the system demands that. */
  savePicture(picture: Picture): Promise<void>;
  /** Shares a text as a file with other applications; resolves when the player is back, and deletes the file. */
  share(fileName: string, text: string): Promise<void>;
  /** Deletes a file from the cache directory, if it is there. */
  remove(fileName: string): Promise<void>;
};
