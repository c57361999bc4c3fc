import { deviceLanguage } from '@/shared/i18n';
import { device } from '@/shared/platform/device';

// Read once: a rotated phone is still the same phone to the server.
const screen = device.screenPixels();

async function buildUserAgent(): Promise<string> {
  return [
    await device.getWebViewUserAgent(),
    `${device.systemName} ${device.systemVersion}`,
    device.model,
    deviceLanguage,
    `Screen/${screen.height}x${screen.width}`,
    `CorvanoCustomApp/${device.version}`,
  ].join('; ');
}

let userAgent: Promise<string> | undefined;

/** Built once; after a failure the next request tries again. */
export function getUserAgentString(): Promise<string> {
  userAgent ??= buildUserAgent().catch((failure) => {
    userAgent = undefined;
    throw failure;
  });
  return userAgent;
}
