export { setUpPush } from './setUpPush';
export { usePushRegistration } from './usePushRegistration';
