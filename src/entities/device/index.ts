export { getTrackingTags, storeTrackingTags } from './trackingTags';
export { useDeviceId } from './useDeviceId';
