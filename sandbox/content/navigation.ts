import type { Brand, Context } from '../context';
import type { Resolvers } from '../endpoint';
import type { Query } from '../generated/content';
import { type IconName, iconMarkup } from '../pictures/icons';
import { textsOf } from '../texts';

type Audience = 'ALL' | 'LOGGED_IN' | 'NOT_LOGGED_IN';

function tabBar(context: Context) {
  const { navigation } = textsOf(context);
  const tab = (id: string, name: string, icon: IconName, deeplink: string, more = {}) => ({
    id,
    name,
    icon: iconMarkup(icon),
    deeplink,
    type: 'PAGE',
    enabled: true,
    displayFor: 'ALL' satisfies Audience,
    showAvailableBonusCount: false,
    ...more,
  });
  return [
    tab('home', navigation.home, 'home', '/'),
    tab('sport', navigation.sport, 'sport', '/sport', { enabled: context.market.sportsbook }),
    tab('casino', navigation.casino, 'casino', '/casino'),
    ...(context.holds('casino-tab')
      ? [tab('live', textsOf(context).categories.live, 'casino', '/casino/live')]
      : []),
    tab('exchange', navigation.exchange, 'exchange', '/exchange'),
    tab('promo', navigation.promo, 'promo', '/promo', { showAvailableBonusCount: true }),
    tab('menu', navigation.menu, 'menu', '', { type: 'MENU' }),
  ];
}

/** The card that leads to the wheel has the colours of the wheel's sheet. */
const WHEEL_CARD: Record<Brand, [string, string]> = {
  orvane: ['#3a1a8a', '#8a2be2'],
  draxa: ['#3a1a8a', '#8a2be2'],
  tamsic: ['#0b3fa8', '#5b2bd0'],
  rumbo88: ['#7d0a54', '#d6157f'],
  quenza: ['#6b3c08', '#d9820f'],
};

function sideMenu(context: Context) {
  const { navigation, categories, wheel, banners } = textsOf(context);
  const { address, market } = context;
  const entry = (id: string, type: string, more: Record<string, unknown>) => ({
    id,
    type,
    enabled: true,
    devices: ['ALL'],
    mobileOS: 'ALL',
    displayFor: 'ALL' satisfies Audience,
    ...more,
  });
  const icon = (name: IconName) => address(`/pictures/icon/${name}.svg`);
  const page = (id: string, name: string, picture: IconName, path: string, more = {}) =>
    entry(id, 'PAGE', { name, icon: icon(picture), deeplink: `/${path}`, ...more });

  return [
    entry('wheel', 'WHEEL', {
      icon: address('/pictures/motif/luckyWheel.png?w=180'),
      wheelTitle: wheel.name,
      wheelText: wheel.invitation,
      gradientStartColor: WHEEL_CARD[context.brand][0],
      gradientEndColor: WHEEL_CARD[context.brand][1],
      titleColor: '#ffffff',
      textColor: '#ffffffcc',
    }),
    page('promo', navigation.promo, 'promo', 'promo'),
    page('vip', navigation.vip, 'crown', 'page/vip', { annotation: navigation.vipNote }),
    page('tournaments', navigation.tournaments, 'trophy', 'page/tournaments'),
    entry('play', 'DIVIDER', { name: navigation.play }),
    entry('casino', 'PAGE_TREE', {
      name: navigation.casino,
      icon: icon('casino'),
      items: (['popular', 'slots', 'jackpots', 'instant', 'table'] as const).map((slug) =>
        page(`casino-${slug}`, categories[slug], slug, `casino/category/${slug}`),
      ),
    }),
    page('live', navigation.live, 'live', 'casino/live'),
    page('sport', navigation.sport, 'sport', 'sport', { enabled: market.sportsbook }),
    page('exchange', navigation.exchange, 'exchange', 'exchange'),
    entry('club', 'BANNER', {
      bannerTitle: banners.vip.title,
      bannerText: banners.vip.text,
      icon: address('/pictures/motif/crown.png?w=180'),
      deeplink: '/page/vip',
      gradientStartColor: '#6a3d00',
      gradientEndColor: '#d89a2b',
      titleColor: '#fff3d6',
      textColor: '#ffffff',
    }),
    entry('more', 'DIVIDER', { name: navigation.more }),
    page('help', navigation.help, 'help', 'help-center', { annotation: navigation.helpNote }),
    page('terms', navigation.terms, 'terms', 'page/terms'),
    entry('support', 'SUPPORT', { name: navigation.support }),
  ];
}

export const navigationQueries = {
  tabBarSettings: (_args, context) => ({ tabBar: JSON.stringify(tabBar(context)) }),
  sideMenuSettings: (_args, context) => ({ sideMenu: JSON.stringify(sideMenu(context)) }),
  helpCenter: (_args, context) => {
    const { title, sections } = textsOf(context).help;
    return {
      helpCenter: {
        id: 'help',
        pageTitle: title,
        sections: sections.map((section, sort) => ({
          id: `help${section.route}`,
          sort,
          sectionTitle: section.title,
          icon: null,
          route: section.route,
          enabled: true,
          subsections: section.items.map(([question, answer], index) => ({
            id: `help${section.route}/${index}`,
            sort: index,
            title: question,
            content: answer,
            enabled: true,
          })),
        })),
      },
    };
  },
} satisfies Partial<Resolvers<Query>>;
