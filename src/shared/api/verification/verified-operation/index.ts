export { APP_CHECK_HEADER } from './runner';
export { runVerifiedOperation, useVerifiedOperation } from './useVerifiedOperation';
