// Link paths: which path opens which screens, and which path a screen has. Who may open them is decided where links
// arrive (features/app-links).

import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { lookUp } from '@/shared/lib/lookUp';
import {
  AuthStackRoutes,
  DepositStackRoutes,
  GamesStackRoutes,
  MainStackRoutes,
  MenuStackRoutes,
  PersonalAreaStackRoutes,
  ProfileStackRoutes,
  TabBarRoutes,
} from './routeNames';
import type {
  DepositStackParamList,
  GamesStackParamList,
  MainStackParamList,
  MenuStackParamList,
  ProfileStackParamList,
  TabBarParamList,
} from './routeParams';

export type LinkState = PartialState<NavigationState>;

export const navigationRouteConfig: NonNullable<LinkingOptions<MainStackParamList>['config']> = {
  // Links to screens above the tabs keep the tabs below them.
  initialRouteName: MainStackRoutes.TabBar,
  screens: {
    [MainStackRoutes.TabBar]: {
      screens: {
        [TabBarRoutes.Home]: 'home',
        [TabBarRoutes.Sport]: 'sport',
        [TabBarRoutes.Games]: {
          screens: {
            [GamesStackRoutes.Games]: 'casino/:customSlug?',
            [GamesStackRoutes.GameScreen]: 'game/:slug',
            [GamesStackRoutes.Provider]: 'provider/:providerName',
          },
        },
        [TabBarRoutes.Promo]: 'promo/:bonusId?',
        [TabBarRoutes.Exchange]: 'exchange',
        [TabBarRoutes.Menu]: {
          path: 'menu',
          initialRouteName: MenuStackRoutes.Menu,
          screens: {
            [MenuStackRoutes.Menu]: '',
            [MenuStackRoutes.HelpCenter]: 'helpCenter',
            [MenuStackRoutes.HelpCenterSubsections]: 'helpCenter/:route',
            [MenuStackRoutes.Profile]: {
              path: 'profile',
              initialRouteName: ProfileStackRoutes.Profile,
              screens: {
                [ProfileStackRoutes.Profile]: '',
                [ProfileStackRoutes.VerifyEmailLink]: 'verify-email',
                [ProfileStackRoutes.PersonalAreaStack]: {
                  screens: { [PersonalAreaStackRoutes.PersonalArea]: 'personalArea' },
                },
                [ProfileStackRoutes.KYC]: 'kyc',
                [ProfileStackRoutes.WithdrawalRequest]: 'withdrawalRequest',
              },
            },
          },
        },
      },
    },
    [MainStackRoutes.Deposit]: {
      path: 'deposit',
      initialRouteName: DepositStackRoutes.Deposit,
      screens: {
        [DepositStackRoutes.Deposit]: '',
        [DepositStackRoutes.Response]: {
          path: ':success',
          parse: { success: (result) => result === 'success' },
          stringify: { success: (isSuccess) => (isSuccess ? 'success' : 'fail') },
        },
      },
    },
    [MainStackRoutes.CustomPage]: 'page/:route',
    [MainStackRoutes.Auth]: {
      screens: {
        [AuthStackRoutes.Authorization]: 'signIn',
        [AuthStackRoutes.Registration]: 'signUp',
      },
    },
  },
};

type Stacks = DepositStackParamList &
  GamesStackParamList &
  MenuStackParamList &
  ProfileStackParamList &
  TabBarParamList;

/**
 * The parameters that a link may set on each screen, in its path or its query. All others are dropped: anybody can
 * write a link.
 */
const LINK_PARAMS = {
  [GamesStackRoutes.Games]: ['customSlug', 'customTitle', 'categorySlug', 'categoryIconUrl'],
  [GamesStackRoutes.GameScreen]: ['slug'],
  [GamesStackRoutes.Provider]: ['providerName'],
  [TabBarRoutes.Promo]: ['bonusId', 'playerBonusId'],
  [MenuStackRoutes.HelpCenterSubsections]: ['route'],
  [ProfileStackRoutes.VerifyEmailLink]: ['token'],
  [DepositStackRoutes.Deposit]: ['campaignId'],
  [DepositStackRoutes.Response]: ['success'],
} satisfies { [Route in keyof Stacks]?: (keyof NonNullable<Stacks[Route]>)[] };

export const normalizeNavigationPath = (path: string): string => path.replace(/^\/+|\/+$/g, '');

const overTabBar = (route: LinkState['routes'][number]): LinkState => ({
  routes: [{ name: MainStackRoutes.TabBar }, route],
});

/** The sign-in screen over the first tab. */
export const getAuthScreenState = (): LinkState =>
  overTabBar({ name: MainStackRoutes.Auth, state: { routes: [{ name: AuthStackRoutes.Authorization }] } });

const inTab = (tab: TabBarRoutes, state?: LinkState): LinkState => ({
  routes: [{ name: MainStackRoutes.TabBar, state: { routes: [{ name: tab, state }] } }],
});

/** The screens that a path opens; undefined for an unknown path. */
export function getNavigationStateFromPath(path: string): LinkState | undefined {
  const trimmed = normalizeNavigationPath(path);
  // Most starts have no link and don't need the table.
  if (!trimmed) return undefined;
  if (trimmed === 'home') return inTab(TabBarRoutes.Home);
  const emailLink = parseEmailVerificationLinkingPath(trimmed);
  if (emailLink) {
    return readTable(`menu/profile/verify-email?token=${encodeURIComponent(emailLink.token)}`);
  }
  const categorySlug = /^casino\/category\/(.+)$/s.exec(trimmed)?.[1];
  if (categorySlug) {
    const lobby = { name: GamesStackRoutes.Games, params: { categorySlug } };
    return inTab(TabBarRoutes.Games, { routes: [lobby] });
  }
  const route = getCustomPageRoute(trimmed);
  if (route) return overTabBar({ name: MainStackRoutes.CustomPage, params: { route } });
  if (isExchangeLink(trimmed)) return inTab(TabBarRoutes.Exchange);
  return readTable(path);
}

/** Parameters of a query are strings: of several with one name the last, and an empty one without a value. */
function readTable(path: string): LinkState | undefined {
  const state = getStateFromPath(path, navigationRouteConfig);
  const focused = state && findFocusedRoute(state);
  if (!focused) return undefined;
  // The path is computed from the screen's parameters, which may change.
  delete focused.path;
  if (focused.params) {
    const known = lookUp<readonly string[]>(LINK_PARAMS, focused.name) ?? [];
    focused.params = Object.fromEntries(
      Object.entries(focused.params).flatMap(([name, value]) => {
        if (!known.includes(name)) return [];
        const last = Array.isArray(value) ? value.at(-1) : value;
        return [[name, last === null ? '' : last]];
      }),
    );
  }
  return state;
}

/** The route of the content page that a path "page/…" names. */
export function getCustomPageRoute(path: string): string | undefined {
  const [, rest = ''] = /^page\/([^?#]*)/.exec(path) ?? [];
  const route = normalizeNavigationPath(rest);
  return route ? `/${route}` : undefined;
}

/** The parts of a link's path, for any kind of link. The query of a web address is not included. */
export function getLinkPieces(link: string): string[] {
  const text = link.trim();
  const [, webPath] = /^https?:\/\/[^/?#]*([^?#]*)/i.exec(text) ?? [];
  const path = webPath ?? text.replace(/^[a-z][a-z\d+.-]*:\/\//i, '');
  return path.trim().replace(/^\/+/, '').split(/[/?#]/);
}

/** The first segment of a link's path, in lower case. */
export function getFirstMeaningfulPathSegment(link: string | null | undefined): string | undefined {
  if (!link?.trim()) return undefined;
  const [segment = ''] = getLinkPieces(link);
  return segment.toLowerCase() || 'home';
}

export const isExchangeLink = (link: string | null | undefined): boolean =>
  getFirstMeaningfulPathSegment(link) === 'exchange';

/** Recognises the links that confirm an e-mail address, in the three forms that are in use. */
export function parseEmailVerificationLinkingPath(path: string): { token: string } | undefined {
  const [beforeQuery = ''] = path.split('?', 1);
  const query = new URLSearchParams(path.slice(beforeQuery.length + 1));
  const place = normalizeNavigationPath(beforeQuery);
  let token: string | null = null;
  if (place === 'menu/profile/verify-email' || place === 'profile/verify-email') {
    token = query.get('token') ?? query.get('verify-email');
  } else if (place === '' || place === 'home') {
    token = query.get('verify-email');
  }
  return token ? { token } : undefined;
}
