import { device } from '@/shared/platform/device';
import { files } from '@/shared/platform/files';
import { toHttpArchive } from './httpArchive';
import { LOG_FILE, useRequestLog } from './requestLog';

export const shareRequestLog = (): Promise<void> =>
  files.share(LOG_FILE, toHttpArchive(useRequestLog.getState().requests, device.readableVersion));
