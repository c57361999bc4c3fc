/** First segments of paths that belong to the site's own pages; an editor cannot give them to another. */
export const RESERVED_ROOT_SEGMENTS: readonly string[] = [
  'games',
  'sport',
  'live_casino',
  'promo',
  'media',
  'profile',
  'kyc',
  'settings',
  'help-center',
  'providers',
  'validation',
  'game',
  'deposit',
  'deposit_fail',
  'deposit_success',
  'withdrawal_fail',
  'withdrawal_success',
  'recovery',
  'exchange',
  'blocked',
  'maintenance',
  'test-error',
];

/** The home and the lobby are composed by editors all the same. */
export const ALLOWED_RESERVED_ROUTES: readonly string[] = ['/', '/games'];

/** @public */
export function isReservedRoute(route: string): boolean {
  if (ALLOWED_RESERVED_ROUTES.includes(route)) return false;
  const [segment = ''] = route.replace(/^\//, '').split('/');
  return !segment || RESERVED_ROOT_SEGMENTS.includes(segment);
}
