export { getAppCheckToken, initAppCheck } from './appCheck';
