import type { Files } from './types';

/** Files in memory: a path is the address of a blob. */
const paths = new Map<string, string>();

function keep(fileName: string, blob: Blob): string {
  const earlier = paths.get(fileName);
  if (earlier) URL.revokeObjectURL(earlier);
  const path = URL.createObjectURL(blob);
  paths.set(fileName, path);
  return path;
}

/** A browser saves pictures as downloads. */
function saveAs(fileName: string, href: string) {
  const link = document.createElement('a');
  Object.assign(link, { href, download: fileName });
  link.click();
}

export const files: Files = {
  async download(url, fileName, onProgress) {
    // The sandbox uses http, so a page loaded over http may too.
    if (!url.startsWith('https:') && location.protocol === 'https:')
      throw new Error('Files are fetched over https only');
    const response = await fetch(url);
    if (response.status !== 200 || !response.body)
      throw new Error(`The file was not served as it should be (status ${response.status})`);
    const total = Number(response.headers.get('content-length'));
    let received = 0;
    const counted = response.body.pipeThrough(
      new TransformStream<Uint8Array, Uint8Array>({
        transform(chunk, controller) {
          received += chunk.byteLength;
          if (total > 0) onProgress?.(Math.min(100, (received / total) * 100));
          controller.enqueue(chunk);
        },
      }),
    );
    return keep(fileName, await new Response(counted).blob());
  },
  async sha256(path) {
    const bytes = await (await fetch(path)).arrayBuffer();
    const hash = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes));
    return Array.from(hash, (byte) => byte.toString(16).padStart(2, '0')).join('');
  },
  savePicture: async ({ fileName, mimeType, base64 }) =>
    saveAs(fileName, `data:${mimeType};base64,${base64}`),
  share: async (fileName, text) => saveAs(fileName, keep(fileName, new Blob([text]))),
  async remove(fileName) {
    URL.revokeObjectURL(paths.get(fileName) ?? '');
    paths.delete(fileName);
  },
};
