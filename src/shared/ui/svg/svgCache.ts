import { sanitizeSvg } from './sanitizeSvg';

/** Sanitised pictures by address, for the life of the process. The first text stored serves every later use. */
const pictures = new Map<string, string>();
const prefetches = new Map<string, Promise<void>>();

export const getCachedSvg = (uri: string): string | undefined => pictures.get(uri);
export const cacheSvg = (uri: string, picture: string): void => void pictures.set(uri, picture);
export const runningPrefetch = (uri: string): Promise<void> | undefined => prefetches.get(uri);

export async function downloadSvg(uri: string, preserveColors: boolean): Promise<string> {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`Failed to fetch SVG: ${response.status}`);
  return sanitizeSvg(await response.text(), preserveColors);
}

/** Warms the cache for a picture that will be drawn soon; a failure is left to the drawing. */
export function prefetchSvg(uri: string, preserveColors = false): Promise<void> {
  if (pictures.has(uri)) return Promise.resolve();
  const running = prefetches.get(uri);
  if (running) return running;
  const prefetch = downloadSvg(uri, preserveColors)
    .then((picture) => {
      if (picture) cacheSvg(uri, picture);
    })
    .catch(() => {})
    .finally(() => prefetches.delete(uri));
  prefetches.set(uri, prefetch);
  return prefetch;
}
