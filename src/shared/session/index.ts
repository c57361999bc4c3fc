export { askAfter } from './askAfter';
export { followSession, tellFollowers } from './followers';
export { rememberPlayer } from './rememberPlayer';
export { readServerDate, serverNow, setServerTime } from './serverClock';
export { registerSession, type SessionPort, session } from './sessionPort';
export { forgetStoredCopies, forgetStoredPlayer, isPlayerKey, keepStoredMoney } from './storedData';
export { createAppStore, createPlayerStore } from './stores';
