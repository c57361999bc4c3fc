import { installationId } from '../installationId';
import type { Attribution } from './types';

/** In a browser the page's address shows where the visitor came from. */
let tell: (data: Record<string, unknown>) => void = () => undefined;

export const attribution: Attribution = {
  onInstallConversion(listener) {
    tell = listener;
  },
  async start() {
    const tags = [...new URLSearchParams(location.search)].filter(([name]) => name.startsWith('utm_'));
    if (tags.length) tell(Object.fromEntries(tags));
  },
  collectDeviceIds() {},
  setCustomerUserId() {},
  getInstallationId: async () => installationId(),
  async requestTrackingPermission() {},
};
