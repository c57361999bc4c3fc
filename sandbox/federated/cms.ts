import { CATEGORIES, type CategorySlug, TABS } from '../casino/categories';
import { GAMES } from '../casino/games';
import { ACTION_NAMES, CARD_NAMES, GUIDE_NAMES, LOBBY_BANNERS, MAIN_BANNERS } from '../content/home';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import type {
  CmsPage,
  CmsSection,
  Query,
  QueryCmsPageArgs,
  QuerySectionTabsArgs,
  QueryTopWinnersArgs,
  QueryWinnersTableArgs,
} from '../generated/federated';
import { Dice } from '../random';
import { textsOf } from '../texts';
import { gameIcon } from './games';

type Section = Partial<CmsSection> & { type: string };

const categoryIds = (...slugs: CategorySlug[]) =>
  CATEGORIES.filter(({ slug }) => slugs.includes(slug)).map(({ id }) => id);

const cardIds = (names: readonly string[]) => names.map((name) => `card-${name}`);

/** One section of each type, and one of an unknown type. */
function homeSections(context: Context): Section[] {
  const { cards, faq, winners } = textsOf(context);
  const winnersNames = {
    topWinnersTitle: winners.title,
    customTableNames: { nowWin: winners.now, bestOdds: winners.odds, topWinners: winners.top },
  };
  return [
    { type: 'ticker' },
    { type: 'banners', bannerIds: MAIN_BANNERS.map((name) => `banner-${name}`) },
    { type: 'qabs', qabIds: ACTION_NAMES.map((name) => `action-${name}`) },
    { type: 'mini-bonuses' },
    { type: 'category', categoryIds: categoryIds('popular'), categoryDisplayMethod: '2' },
    { type: 'top-events' },
    { type: 'top-winners', displayMode: 'pane', topWinnersTable: 'TOP_WINNERS', ...winnersNames },
    { type: 'category', categoryIds: categoryIds('new', 'live'), categoryDisplayMethod: '1' },
    { type: 'season-countdown' },
    { type: 'cards', cardIds: cardIds(CARD_NAMES), cardType: 'template1', title: cards.title },
    { type: 'providers' },
    { type: 'category', categoryIds: categoryIds('jackpots', 'instant'), categoryDisplayMethod: '1' },
    { type: 'bonuses' },
    { type: 'tabs', tabIds: TABS.map(({ id }) => id), showFavorites: true, favoritesPosition: 1 },
    { type: 'cards', cardIds: cardIds(GUIDE_NAMES), cardType: 'template2', title: cards.guide },
    {
      type: 'top-winners',
      displayMode: 'table',
      updateInterval: 15,
      topWinnersTable: 'NOW_WIN',
      ...winnersNames,
    },
    {
      type: 'faq',
      faq: {
        blockTitle: faq.title,
        buttonText: faq.button,
        mobileLink: '/help-center',
        questions: faq.questions.map(([questionTitle, answer], index) => ({
          id: `question-${index}`,
          questionTitle,
          answer,
        })),
      },
    },
  ];
}

/** A page that is far too long: strips, cards and banners in turn. */
function longHomeSections(context: Context): Section[] {
  const repeated = homeSections(context).filter(({ type }) =>
    ['banners', 'qabs', 'category', 'cards', 'providers'].includes(type),
  );
  return Array.from({ length: 40 }, (_, index) => repeated[index % repeated.length] ?? { type: 'providers' });
}

/** The least that an editor can compose: one question with its answer. */
const shortHomeSections = (context: Context) => homeSections(context).filter(({ type }) => type === 'faq');

function composedHome(context: Context): Section[] {
  if (context.holds('long-home')) return longHomeSections(context);
  return context.holds('short-home') ? shortHomeSections(context) : homeSections(context);
}

const withIds = (sections: Section[], page: string): Section[] =>
  sections.map((section, index) => ({ id: `${page}#${index}`, ...section }));

/** The sections of the home as an editor has left them. They keep their ids wherever he puts them. */
export const readHome = (context: Context): Section[] =>
  context.client.home ? withIds(context.client.home, '/edited') : withIds(composedHome(context), '/');

/** What an editor may do to a page while somebody looks at it. The sections keep their ids. */
function editSections(sections: CmsSection[]): CmsSection[] {
  const kept = sections.filter(({ type }) => type !== 'qabs');
  const cards = kept.find(({ type }) => type === 'cards');
  return kept.map((section) => {
    if (section.type === 'banners')
      return { ...section, bannerIds: ['banner-vip', 'banner-live', 'banner-fresh'] };
    return section === cards ? { ...section, sort: 0 } : section;
  });
}

function lobbySections(context: Context): Section[] {
  return [
    { type: 'banners', bannerIds: LOBBY_BANNERS.map((name) => `banner-${name}`) },
    { type: 'tabs', tabIds: TABS.map(({ id }) => id), showFavorites: true, favoritesPosition: 2 },
    // No tab is chosen at first, so that the page needs games of its own.
    { type: 'category', categoryIds: categoryIds('popular'), categoryDisplayMethod: '2' },
    { type: 'category', categoryIds: categoryIds('new', 'live'), categoryDisplayMethod: '1' },
    { type: 'providers' },
    {
      type: 'top-winners',
      categoryIds: categoryIds('slots'),
      displayMode: 'slider',
      topWinnersTitle: textsOf(context).winners.title,
      topWinnersTable: 'TOP_WINNERS',
    },
  ];
}

const EMPTY_SECTION = {
  bannerIds: [],
  qabIds: [],
  categoryIds: [],
  cardIds: [],
  tabIds: [],
} satisfies Partial<CmsSection>;

/** What editors put into their pages beside words: a script, a frame, and links of every kind. */
const everyLink = (context: Context) => {
  const { pages, footer } = textsOf(context);
  return `<p id="clock" style="font-size: 32px"></p>
<script>setInterval(() => { clock.textContent = new Date(864e5 - Date.now() % 864e5).toISOString().slice(11, 19); }, 200);</script>
<iframe src="${context.page(`/play/${GAMES[0]?.slug}`, {}, 'games')}" width="100%" height="320" frameborder="0"></iframe>
<ul><li><a href="${context.brand}://page/terms">${pages.terms[0]}</a></li>
<li><a href="${context.brand}://page/vip" target="_blank">${pages.vip[0]}</a></li>
<li><a href="mailto:help@demo.test">${footer.support}</a></li></ul>`;
};

function cmsPage(route: string, context: Context): CmsPage | null {
  const { pages, navigation } = textsOf(context);
  const build = (name: string, sections: Section[]): CmsPage => ({
    id: `page${route}`,
    name,
    route,
    showMoreGames: route === '/games',
    sections: sections.map((section, sort) => ({
      id: `${route}#${sort}`,
      ...EMPTY_SECTION,
      ...section,
      sort,
    })),
  });
  if (route === '/') {
    if (context.holds('plain-home')) return null;
    const home = build(navigation.home, readHome(context));
    return context.holds('edited-home') ? { ...home, sections: editSections(home.sections ?? []) } : home;
  }
  if (route === '/games' && context.holds('plain-lobby')) return null;
  if (route === '/games') return build(navigation.casino, lobbySections(context));
  const page = Object.entries(pages).find(([name]) => route === `/${name}`)?.[1];
  if (!page) return null;
  // A site's path would open the site: the page is for the application.
  const content = page[1].replaceAll('href="/', `href="${context.brand}://`);
  return build(page[0], [
    { type: 'mobile-app-custom-block', content },
    ...(route === '/tournaments' ? [{ type: 'custom-block', content: everyLink(context) }] : []),
  ]);
}

/** The winners change every 15 seconds; requests in between get the same ones. */
function winners(
  count: number,
  slugs: readonly (string | null)[] | null | undefined,
  seed: string,
  context: Context,
) {
  const moment = Math.floor(Date.now() / 15_000);
  const wanted = CATEGORIES.filter(({ slug }) => slugs?.includes(slug)).flatMap(({ games }) => games);
  const games = wanted.length > 0 ? wanted : GAMES.slice(0, 120);
  const { unit, dialCode } = context.market;
  return Array.from({ length: count }, (_, index) => {
    const dice = new Dice(`${seed}${moment - index}`);
    const game = dice.pick(games);
    const bet = dice.pick([0.2, 0.5, 1, 2, 5, 10]) * unit;
    const coefficient = Math.round(dice.between(1.2, 12) ** 2 * 10) / 10;
    return {
      id: `${moment - index}-${seed}`,
      name: game.name,
      slug: game.slug,
      icon: gameIcon(game, context),
      providerIcon: null,
      bet,
      coefficient,
      winnings: bet * coefficient,
      phone: `${dialCode}*****${dice.whole(1000, 9999)}`,
      time: new Date((moment - index) * 15_000).toISOString(),
    };
  });
}

export const cmsQueries = {
  cmsPage: ({ route }: QueryCmsPageArgs, context) => cmsPage(route, context),
  sectionTabs: ({ ids }: QuerySectionTabsArgs, context) =>
    TABS.filter(({ id }) => ids.includes(id)).map(({ id, slug, categories }) => ({
      id,
      slug,
      title: textsOf(context).categories[slug],
      iconUrl: context.address(`/pictures/icon/${slug}.svg`),
      enabled: true,
      categories: categoryIds(...categories).map((categoryId, index) => ({
        categoryId,
        displayMethod: categories.length === 1 ? 3 : index === 0 ? 2 : 1,
      })),
    })),

  topWinners: ({ input }: QueryTopWinnersArgs, context) => ({
    currency: context.market.currency,
    items: winners(input?.limit ?? 30, input?.categorySlugs, 'pane', context).map(
      ({ winnings, bet, coefficient, ...winner }) => ({
        ...winner,
        amount: winnings,
        isBigWin: coefficient > 60,
      }),
    ),
  }),
  winnersTable: ({ input }: QueryWinnersTableArgs, context) => {
    const rows = winners(input.limit ?? 10, input.categorySlugs, input.mode, context);
    if (input.mode === 'BEST_ODDS') rows.sort((a, b) => b.coefficient - a.coefficient);
    if (input.mode === 'TOP_WINNERS') rows.sort((a, b) => b.winnings - a.winnings);
    return { currency: context.market.currency, items: rows };
  },
} satisfies Partial<Resolvers<Query>>;
