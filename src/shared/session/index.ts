export { followSession, tellFollowers } from './followers';
export { forgetStoredPlayer, isPlayerKey } from './playerKeys';
export { rememberPlayer } from './rememberPlayer';
export { serverNow, setServerTime } from './serverClock';
export { registerSession, type SessionPort, session } from './sessionPort';
export { createAppStore, createPlayerStore } from './stores';
