export { APP_CHECK_HEADER, type OperationProof } from './runner';
export { runVerifiedOperation, useVerifiedOperation } from './useVerifiedOperation';
