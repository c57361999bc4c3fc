import { CATEGORIES } from '../casino/categories';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import type {
  Banner,
  Query,
  QueryBannersByIdArgs,
  QueryCardsByIdArgs,
  QueryCategoriesByIdArgs,
  QueryQabsByIdArgs,
} from '../generated/content';
import type { MotifName } from '../pictures/motifs';
import { textsOf } from '../texts';
import type { Texts } from '../texts/en';

type BannerName = keyof Texts['banners'];
type ActionName = keyof Texts['quickActions'];

const BANNERS: Record<BannerName, { link: string; colours: [string, string] }> = {
  welcome: { link: '/promo', colours: ['#5b1fd6', '#c13bff'] },
  jackpot: { link: '/casino/jackpots', colours: ['#7a1d00', '#ff9a1f'] },
  wheel: { link: '/menu', colours: ['#0b3b8c', '#18b6e8'] },
  live: { link: '/casino/live', colours: ['#04452f', '#17a56b'] },
  fresh: { link: '/casino/category/new', colours: ['#8c0f4b', '#ff5c8a'] },
  sport: { link: '/sport', colours: ['#123a12', '#5fae2b'] },
  cashback: { link: '/promo', colours: ['#1b2a6b', '#5a7dff'] },
  vip: { link: '/page/vip', colours: ['#1d1a16', '#8a6a2f'] },
};
export const MAIN_BANNERS: BannerName[] = ['welcome', 'jackpot', 'wheel', 'sport', 'cashback', 'vip'];
export const LOBBY_BANNERS: BannerName[] = ['fresh', 'live', 'jackpot', 'vip'];

const ACTIONS: Record<ActionName, string> = {
  welcome: '/promo',
  live: '/casino/live',
  jackpots: '/casino/category/jackpots',
  instant: '/casino/category/instant',
  sport: '/sport',
  cashback: '/promo',
  vip: '/page/vip',
};
export const ACTION_NAMES = Object.keys(ACTIONS) as ActionName[];

export const CARD_NAMES = ['week', 'friend', 'app'] as const;
/** The higher cards, with room for a text. */
export const GUIDE_NAMES = ['start', 'limits'] as const;
type CardName = (typeof CARD_NAMES)[number] | (typeof GUIDE_NAMES)[number];
const CARD_LOOKS: Record<CardName, { link: string; background: string }> = {
  week: {
    link: '/page/tournaments',
    background: 'linear-gradient(120deg, rgb(91, 31, 214) 0%, rgb(24, 16, 60) 100%)',
  },
  friend: {
    link: '/menu/profile',
    background: 'linear-gradient(120deg, rgb(17, 109, 110) 0%, rgb(8, 36, 46) 100%)',
  },
  app: { link: '', background: '' },
  start: { link: '/promo', background: 'linear-gradient(160deg, #3b1d8f 0%, #141027 100%)' },
  limits: { link: '/help-center', background: 'linear-gradient(160deg, #0d4a6b 0%, #0c1a26 100%)' },
};

function banner(name: BannerName, context: Context): Banner {
  const { title, text, button } = textsOf(context).banners[name];
  const { link, colours } = BANNERS[name];
  return {
    id: `banner-${name}`,
    title,
    titleColor: '#ffffff',
    text,
    textColor: '#f0ecff',
    // One banner shows that editors may write rich text.
    customContent: name === 'vip' ? `<h3>${title}</h3><p><i>${text}</i></p>` : null,
    customContentMobileGradient:
      name === 'vip' ? { colors: ['#ffe2a6', '#ffe2a6'], locations: [0, 1] } : null,
    mobileLink: link,
    image: { url: context.address(`/pictures/banner/${name}.png?w=600`) },
    button: {
      buttonText: button,
      buttonColor: '#ffffff',
      buttonHoverColor: '#e6e0ff',
      buttonTextColor: '#1c1430',
      buttonTextHoverColor: '#1c1430',
      buttonMobileGradient: { colors: ['#ffffff', '#ffffff'], locations: [0, 1] },
      buttonHoverMobileGradient: { colors: ['#e6e0ff', '#e6e0ff'], locations: [0, 1] },
    },
    mobileGradient: { colors: colours, locations: [0, 1] },
  };
}

const quickAction = (name: ActionName, context: Context) => ({
  id: `action-${name}`,
  text: textsOf(context).quickActions[name],
  mobileHref: ACTIONS[name],
  href: ACTIONS[name],
  image: { url: context.address(`/pictures/action/${name}.png?w=420`) },
});

const card = (name: CardName, context: Context) => {
  const { title, text, label } = textsOf(context).cards[name];
  return {
    id: `card-${name}`,
    cardType: GUIDE_NAMES.some((guide) => guide === name) ? 'template2' : 'template1',
    cardTitle: title,
    text,
    backgroundColor: CARD_LOOKS[name].background,
    labelText: label,
    labelColor: '#ff5a36',
    labelTextColor: '#ffffff',
    cardLink: CARD_LOOKS[name].link,
    image: { url: context.address(`/pictures/card/${name}.png?w=300`) },
  };
};

/** Items in the order of the ids asked for; an unknown id is left out. */
const byId = <T extends { id: string }>(items: T[], ids: string[]) =>
  ids.flatMap((id) => items.find((item) => item.id === id) ?? []);

export const homeQueries = {
  bannersPlacement: (_args, context) => ({
    bannersPlacement: {
      mainBanners: MAIN_BANNERS.map((name) => banner(name, context)),
      lobbyBanners: LOBBY_BANNERS.map((name) => banner(name, context)),
    },
  }),
  bannersById: ({ ids }: QueryBannersByIdArgs, context) =>
    byId(
      [...new Set([...MAIN_BANNERS, ...LOBBY_BANNERS])].map((name) => banner(name, context)),
      ids,
    ),
  qabsPlacement: (_args, context) => ({
    qabsPlacement: { mainQabs: ACTION_NAMES.map((name) => quickAction(name, context)) },
  }),
  qabsById: ({ ids }: QueryQabsByIdArgs, context) =>
    byId(
      ACTION_NAMES.map((name) => quickAction(name, context)),
      ids,
    ),
  cardsById: ({ ids }: QueryCardsByIdArgs, context) =>
    byId(
      [...CARD_NAMES, ...GUIDE_NAMES].map((name) => card(name, context)),
      ids,
    ),
  categoriesById: ({ ids }: QueryCategoriesByIdArgs, context) =>
    byId(
      CATEGORIES.map(({ id, slug }) => ({
        id,
        slug,
        name: textsOf(context).categories[slug],
        icon: { url: context.address(`/pictures/icon/${slug}.svg`) },
      })),
      ids,
    ),

  footer: (_args, context) => {
    const { introduction, support, copyright } = textsOf(context).footer;
    return {
      appFooter: JSON.stringify([
        { id: '1', name: 'Introduction Text', enabled: true, text: introduction, color: '#9a98a8' },
        { id: '2', name: 'Support', enabled: true, text: support, color: '#d9d6ea' },
        { id: '3', name: 'Copyright', enabled: true, text: copyright, color: '#9a98a8' },
        { id: '4', name: 'License', enabled: true, text: '', color: '' },
      ]),
    };
  },
  ticker: (_args, context) => ({
    ticker: { mobile: { tickerText: textsOf(context).ticker, enableTicker: true, tickerColor: '#ffffff' } },
  }),

  popUpConfiguration: (_args, context) => {
    const { registration, deposit, verification } = textsOf(context).popUps;
    const popUp = ({ title, text, button }: typeof registration, motif: MotifName) => ({
      enabled: true,
      displayOnMobileApp: true,
      title,
      text,
      buttonText: button,
      image: { url: context.address(`/pictures/motif/${motif}.png?w=300`) },
    });
    return {
      popUpConfiguration: {
        registrationPopUp: popUp(registration, 'gift'),
        depositPopUp: popUp(deposit, 'chest'),
        withdrawalPopUp: { enabled: true },
        verificationPopUp: {
          content: {
            enabled: true,
            displayOnMobileApp: true,
            text: verification.text,
            buttonText: verification.button,
            mobileAppLink: '/menu/profile/kyc',
          },
        },
      },
    };
  },
  maintenanceStatus: (_args, { holds }) => ({
    maintenanceStatus: {
      siteDisabled: holds('maintenance-site'),
      depositDisabled: holds('maintenance-deposit'),
      withdrawalDisabled: holds('maintenance-withdrawal'),
    },
  }),
  blacklist: () => ({ items: [] }),
} satisfies Partial<Resolvers<Query>>;
