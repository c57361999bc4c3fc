export { toHttpArchive } from './httpArchive';
export { type LoggedRequest, startRequestLog, useRequestLog } from './requestLog';
