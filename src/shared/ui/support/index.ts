export { ErrorBlock } from './ErrorBlock';
export { openSupportChat } from './openSupportChat';
export { WarningPanel } from './WarningPanel';
