import { sanitizeSvg } from './sanitizeSvg';

/** Sanitised markup by address, in the picture's own colours, for the life of the process. */
const pictures = new Map<string, string>();
const downloads = new Map<string, Promise<string>>();

export const getCachedSvg = (uri: string): string | undefined => pictures.get(uri);

/** Concurrent callers share one download. After a failure the next call retries. */
export async function loadSvg(uri: string): Promise<string> {
  const known = pictures.get(uri);
  if (known) return known;
  const running = downloads.get(uri);
  if (running) return running;
  const download = downloadSvg(uri).finally(() => downloads.delete(uri));
  downloads.set(uri, download);
  return download;
}

async function downloadSvg(uri: string): Promise<string> {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`Failed to fetch SVG: ${response.status}`);
  const picture = sanitizeSvg(await response.text());
  pictures.set(uri, picture);
  return picture;
}

/** Loads a picture into the cache before it is rendered. Failures are handled when it is. */
export const prefetchSvg = (uri: string): Promise<void> =>
  loadSvg(uri).then(
    () => {},
    () => {},
  );
