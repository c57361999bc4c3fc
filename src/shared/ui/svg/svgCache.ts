import { sanitizeSvg } from './sanitizeSvg';

/** Safe markup by address, in the picture's own colours, for the life of the process. */
const pictures = new Map<string, string>();
const downloads = new Map<string, Promise<string>>();

export const getCachedSvg = (uri: string): string | undefined => pictures.get(uri);

/** Callers share one download. After a failure the next one who asks tries again. */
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

/** Warms the cache for a picture that will be drawn soon; a failure is left to the drawing. */
export const prefetchSvg = (uri: string): Promise<void> =>
  loadSvg(uri).then(
    () => {},
    () => {},
  );
