import { createHash } from 'node:crypto';
import type { PhoneParts } from '../phone';
import { askSandbox } from './network';

type Download = (error: string | null, type?: string, path?: string, info?: object) => void;

/** Files that are downloaded, and the updater that gets them: ReactNativeBlobUtilReq.java, OtaHotUpdateModule.kt. */
export const updates = ({ client, installedScripts }: PhoneParts) => {
  const files = new Map<string, Buffer>();
  return {
    ReactNativeBlobUtil: {
      CacheDir: '/cache',
      DocumentDir: '/documents',
      async fetchBlob(...[{ path }, , method, url, headers, , answer]: FetchBlob) {
        const response = await askSandbox(url, client, { method, headers });
        files.set(path, Buffer.from(await response.arrayBuffer()));
        answer(null, 'path', path, { status: response.status, redirects: [] });
      },
      ls: async () => [],
      hash: async (path: string, algorithm: string) =>
        createHash(algorithm)
          .update(files.get(path) ?? '')
          .digest('hex'),
    },
    OtaHotUpdate: {
      async setupBundlePath(_path: string, _extension: string, build: number) {
        installedScripts.push(build);
        return true;
      },
    },
  };
};

type FetchBlob = [
  options: { path: string },
  task: string,
  method: string,
  url: string,
  headers: Record<string, string>,
  body: string,
  answer: Download,
];
