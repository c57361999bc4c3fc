export { handleNetworkLogsDebugTap } from './debugTrigger';
export { NetworkLogs } from './NetworkLogs';
