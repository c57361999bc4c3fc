export { followSession, tellFollowers } from './followers';
export { forgetStoredPlayer, isPlayerKey } from './playerKeys';
export { rememberPlayer } from './rememberPlayer';
export { registerSession, type SessionPort, session } from './sessionPort';
