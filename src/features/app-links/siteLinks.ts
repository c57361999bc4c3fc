import { isHttpUrl } from '@/shared/lib/urls';

/** First segments that the application's own paths share with the site's. */
const SHARED_SEGMENTS = [
  'home',
  'casino',
  'game',
  'provider',
  'menu',
  'deposit',
  'exchange',
  'page',
  'signIn',
  'signUp',
];

/** The application's path for a path of the site; paths of the application stay as they are. */
export function webUrlToDeeplinkPath(sitePath: string): string {
  const [path = '', queryText] = sitePath.split('?');
  const query = new Map(new URLSearchParams(queryText));
  if (query.get('registration') === 'true') return 'signUp';
  if (query.get('login') === 'true') return 'signIn';
  if (query.has('deposit')) return 'deposit';
  if (query.has('withdrawal')) return 'menu/profile/withdrawalRequest';

  const segments = path.split('/').filter(Boolean);
  const [first, ...rest] = segments;
  if (!first) return 'home';
  if (first.toLowerCase() === 'games') {
    return ['casino', ...(rest[0] === 'category' ? rest.slice(1) : rest)].join('/');
  }
  switch (first) {
    case 'sport':
      return 'sport';
    case 'promo': {
      const bonusId = query.get('bonusId');
      return ['promo', ...(rest.length === 0 && bonusId ? [encodeURIComponent(bonusId)] : rest)].join('/');
    }
    case 'profile':
      return 'menu/profile';
    case 'help-center':
      return ['menu/helpCenter', ...rest].join('/');
  }
  const shared = SHARED_SEGMENTS.find((segment) => segment.toLowerCase() === first.toLowerCase());
  return shared ? sitePath.replace(first, shared) : ['page', ...segments].join('/');
}

/** Path and query of a full link, as its sender wrote them. */
export function getLinkPath(link: string): string {
  if (isHttpUrl(link) && URL.canParse(link)) {
    const { pathname, search } = new URL(link);
    return pathname + search;
  }
  return link.replace(/^[a-z][a-z\d+.-]*:\/\//i, '/');
}
