import '@test/orders';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { findFocusedRoute, type InitialState, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@test/screens';
import { seam } from '@test/seam';
import { act, render, waitFor } from '@testing-library/react-native';
import fc from 'fast-check';
import type { ComponentType } from 'react';
import { useAuth } from '@/entities/session';
import {
  getPathFromNavigationState,
  MainStackRoutes,
  navigationRouteConfig,
  rootNavigationRef,
  TabBarRoutes,
  usePendingLaunchStore,
} from '@/navigation/routes';
import { customGetStateFromPath, navigationLinking } from './navigationLinking';

type Entry = string | { path?: string; screens?: Record<string, Entry> };
type Screens = Record<string, Entry>;
const table = navigationRouteConfig.screens as Screens;

/** Every path of the link table with the screen that it opens, and those of the grammar's own rules. */
const pathsOf = (screens: Screens, base = ''): [path: string, screen: string][] =>
  Object.entries(screens).flatMap(([name, entry]) => {
    const { path = '', screens: nested } = typeof entry === 'string' ? { path: entry } : entry;
    const full = [base, path].filter(Boolean).join('/');
    return nested ? pathsOf(nested, full) : [[full, name]];
  });
const LINK_TABLE = [...pathsOf(table), ['casino/category/:slug', 'Games'], ['page/:a/:b', 'CustomPage']] as [
  string,
  string,
][];

const slug = fc.stringMatching(/^[a-z\d]([a-z\d-]{0,8}[a-z\d])?$/).filter((text) => text !== 'category');

/** A path of the table with its parameters filled in. */
const link = fc
  .tuple(fc.constantFrom(...LINK_TABLE), slug, slug, fc.boolean())
  .map(([[pattern, target], first, second, hasOptional]) => {
    const values = [first, second];
    const path = pattern
      .replace(':success', first.length % 2 ? 'success' : 'fail')
      .replace(/\/:\w+\?/, hasOptional ? `/${first}` : '')
      .replace(/:\w+/g, () => values.shift() ?? '');
    return { path, target };
  });

/** The screens of the link table and nothing else, in navigators of the application's kinds. */
function navigatorOf(screens: Screens): ComponentType {
  const isTabBar = TabBarRoutes.Home in screens;
  const create = (isTabBar ? createBottomTabNavigator : createStackNavigator) as typeof createStackNavigator;
  const { Navigator, Screen } = create<Record<string, object | undefined>>();
  const entries = Object.entries(screens).map(([name, entry]) => ({
    name,
    component: typeof entry === 'object' && entry.screens ? navigatorOf(entry.screens) : () => null,
    getId:
      name === MainStackRoutes.CustomPage
        ? ({ params }: { params?: object }) => JSON.stringify(params)
        : undefined,
  }));
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when this module loads
  return function Level() {
    return (
      <Navigator screenOptions={{ headerShown: false }}>
        {entries.map((screen) => (
          <Screen key={screen.name} {...screen} />
        ))}
      </Navigator>
    );
  };
}
const Screens = navigatorOf(table);

async function start(launchLink?: string) {
  const view = render(
    <NavigationContainer
      ref={rootNavigationRef}
      linking={{ ...navigationLinking, getInitialURL: () => launchLink ?? null }}
    >
      <Screens />
    </NavigationContainer>,
  );
  await waitFor(() => expect(rootNavigationRef.isReady()).toBe(true));
  return view;
}

const screen = () => rootNavigationRef.getCurrentRoute()?.name;

/** Screens that stand twice in one stack. */
function copiesIn(state: InitialState | undefined): string[] {
  const names = state?.routes.map(({ name, params }) =>
    name === MainStackRoutes.CustomPage ? name + JSON.stringify(params) : name,
  );
  return [
    ...(names ?? []).filter((name, index) => names?.indexOf(name) !== index),
    ...(state?.routes.flatMap((route) => copiesIn(route.state)) ?? []),
  ];
}

const signIn = (isAuth: boolean) => act(() => useAuth.setState({ ready: true, isAuth }));

test('every path of the link table opens its screen, which has that path again', () => {
  fc.assert(
    fc.property(link, ({ path, target }) => {
      const state = customGetStateFromPath(path);
      expect(state && [findFocusedRoute(state)?.name, getPathFromNavigationState(state)]).toEqual([
        target,
        `/${path}`,
      ]);
    }),
  );
});

test('links that arrive one after another open their screens, and no stack holds a screen twice', async () => {
  await start('orvane://menu/helpCenter');
  expect(screen()).toBe('Help Center');
  signIn(true);
  fc.assert(
    fc.property(link, fc.boolean(), ({ path, target }, isPushed) => {
      const opened = screen();
      act(() => {
        if (isPushed) seam.pressNotification({ deeplink: `orvane://${path}` });
        else seam.deliverLink(`orvane://${path}`);
      });
      // There is no sign-in for a signed-in player.
      expect(screen()).toBe(/^sign/.test(path) ? opened : target);
      expect(copiesIn(rootNavigationRef.getRootState())).toEqual([]);
    }),
    { numRuns: 40 },
  );
});

/** What a link opens: the screens from the first tab's side on, the last one with its parameters. */
function open(path: string): string {
  const state = customGetStateFromPath(path);
  if (!state) return 'nothing';
  const { name, params } = findFocusedRoute(state) ?? {};
  const given = Object.entries(params ?? {}).filter((entry) => entry[1] !== undefined);
  return [name, ...given.map((entry) => entry.join('='))].join(' ');
}

test.each([
  ['/', 'TabHome'],
  ['/?registration=true&login=true', 'Registration'],
  ['/games?login=true', 'Authorization'],
  ['/signin', 'Authorization'],
  ['/Games', 'Games'],
  ['/games/category/slots', 'Games customSlug=slots'],
  ['/casino/category/slots', 'Games categorySlug=slots'],
  ['/casino/category', 'Games customSlug=category'],
  ['/casino?toString=x&constructor=x&customTitle=Slots&key=x', 'Games customTitle=Slots'],
  ['/sport/football/7?url=https://evil.example', 'TabSport'],
  ['/promo?bonusId=12', 'TabPromo bonusId=12'],
  ['/promo/12?bonusId=13', 'TabPromo bonusId=12'],
  ['/help-center/faq?from=mail#top', 'Help Center Subsections route=faq'],
  ['/search', 'CustomPage route=/search'],
  ['/terms//bonus/?from=menu', 'CustomPage route=/terms/bonus'],
  ['page/promo-terms?from=menu', 'CustomPage route=/promo-terms'],
  ['page/?from=menu', 'nothing'],
  ['Exchange/markets', 'TabExchange'],
  ['exchanges', 'CustomPage route=/exchanges'],
])('before it is known who the player is, the path %s opens %s', (path, opened) => {
  useAuth.setState({ ready: false, isAuth: false });
  expect(open(path)).toBe(opened);
});

test.each([
  ['menu/helpCenter', 'Help Center'],
  ['menu/profile', 'Authorization'],
  ['/profile/anything', 'Authorization'],
  ['menu//%70rofile/kyc/?from=mail', 'Authorization'],
  ['deposit/', 'Authorization'],
  ['/deposit//pending', 'Authorization'],
  ['?withdrawal', 'Authorization'],
  ['EXCHANGE/', 'Authorization', true],
  ['/profile/verify-email?token=a%2Bb', 'Authorization'],
])('a signed-out player gets for the path %s the screen %s', (path, opened, goesOnToExchange = false) => {
  useAuth.setState({ ready: true, isAuth: false });
  usePendingLaunchStore.getState().clearPendingLaunch();
  expect(open(path)).toBe(opened);
  expect(usePendingLaunchStore.getState().pendingExchange).toBe(goesOnToExchange);
});

const SITE = 'https://localhost:4000';

test('hostile links open nothing', async () => {
  await start(`${SITE}/help-center`);
  expect(screen()).toBe('Help Center');
  signIn(true);
  const before = rootNavigationRef.getRootState();
  for (const url of [
    'https://localhost:4000.evil.example/deposit',
    'https://localhost:40001/deposit',
    'https://localhost:4000@evil.example/deposit',
    'https://evil.example/?next=https://localhost:4000/deposit',
    'http://localhost:4000/deposit',
    'https:localhost:4000/deposit',
    'orvane.evil://deposit',
    'xorvane://deposit',
    'tamsic://deposit',
    'orvane:deposit',
    'javascript:orvane://deposit',
    `orvane://page/${'a'.repeat(3_000)}`,
    'orvane://casino/%E0%A4%A',
    'orvane://page/%',
    '//deposit',
    '',
  ]) {
    act(() => {
      seam.deliverLink(url);
      seam.pressNotification({ deeplink: url });
    });
    expect([url, rootNavigationRef.getRootState()]).toEqual([url, before]);
  }
  act(() => seam.deliverLink(SITE));
  expect(screen()).toBe('TabHome');
});

test('the confirmation of an e-mail address waits beneath the sign-in', async () => {
  await start();
  signIn(false);
  act(() => seam.deliverLink(`${SITE}/profile/verify-email?token=a%2Bb`));
  expect(screen()).toBe('Authorization');
  act(() => rootNavigationRef.goBack());
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: 'VerifyEmailLink',
    params: { token: 'a+b' },
  });
});
