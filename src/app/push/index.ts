export { takeBackgroundMessage } from './messages';
export { setUpPush } from './setUpPush';
export { usePushRegistration } from './usePushRegistration';
