export type Picture = { fileName: string; mimeType: string; base64: string };

/** Files of the cache directory, and the ways by which a file reaches or leaves the device. Each call rejects on failure. */
export type Files = {
  /**
   * Fetches a file into the cache directory, in place of an earlier one of that name, and answers with its path.
   * Only over https, redirections included, and only an answer with status 200 counts. Progress is in percent;
   * a server that does not tell the size gives none.
   */
  download(url: string, fileName: string, onProgress?: (percent: number) => void): Promise<string>;
  /** In hexadecimal digits. */
  sha256(path: string): Promise<string>;
  /** Puts a picture into the device's gallery, after asking for the right to do so where the system wants that. */
  savePicture(picture: Picture): Promise<void>;
  /** Offers a text as a file to the device's other applications; ends when the player is back, and the file with it. */
  share(fileName: string, text: string): Promise<void>;
  /** Deletes a file from the cache directory, if it is there. */
  remove(fileName: string): Promise<void>;
};
