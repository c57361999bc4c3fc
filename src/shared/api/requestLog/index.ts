export { type LoggedRequest, startRequestLog, useRequestLog } from './requestLog';
export { shareRequestLog } from './shareRequestLog';
