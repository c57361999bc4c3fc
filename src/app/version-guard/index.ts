export { AppVersionGuardWrapper } from './AppVersionGuardWrapper';
