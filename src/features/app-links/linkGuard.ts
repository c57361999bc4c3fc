import {
  isExchangeLink,
  normalizeNavigationPath,
  parseEmailVerificationLinkingPath,
  usePendingLaunchStore,
} from '@/navigation/routes';
import { webUrlToDeeplinkPath } from './siteLinks';

/** What only a signed-in player may open, with everything below "deposit". */
const PROTECTED_PATH = [
  'menu/profile',
  'menu/profile/personalArea',
  'menu/profile/kyc',
  'deposit',
  'deposit/success',
  'deposit/fail',
  'menu/profile/withdrawalRequest',
];

/** No screen of ours has a longer path. */
const LONGEST_PATH = 2_000;

/** The path and query of a link without its fragment; nothing when it is too long or its escapes are broken. */
export function readLinkPath(path: string): string | undefined {
  const [received = ''] = path.split('#', 1);
  if (received.length > LONGEST_PATH) return undefined;
  try {
    decodeURIComponent(received.split('?', 1)[0] ?? '');
    return received;
  } catch {
    return undefined;
  }
}

/** Compares what the path says, not how it is spelt: "menu//%70rofile/" opens the profile as well. */
function isProtected(appPath: string): boolean {
  const [place = ''] = appPath.split('?', 1);
  const plain = normalizeNavigationPath(decodeURIComponent(place).replace(/\/+/g, '/'));
  return PROTECTED_PATH.includes(plain) || plain.startsWith('deposit/');
}

export const isEmailVerificationLink = (received: string): boolean =>
  parseEmailVerificationLinkingPath(normalizeNavigationPath(received)) !== undefined;

/** Whether a signed-out player has to sign in first. The exchange is remembered: the sign-in continues to it. */
export function asksForSignIn(received: string): boolean {
  if (isEmailVerificationLink(received)) return false;
  const appPath = webUrlToDeeplinkPath(received);
  if (!isExchangeLink(appPath)) return isProtected(appPath);
  usePendingLaunchStore.getState().setPendingExchange();
  return true;
}
