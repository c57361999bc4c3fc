import { randomUUID } from 'node:crypto';
import { type Category, catalogueOf, gameOf } from '../casino/catalogue';
import { TABS } from '../casino/categories';
import { EXCHANGE, type Game, slugOf } from '../casino/games';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  GameTagV2,
  GameV2,
  Mutation,
  MutationGetGameLaunchArgs,
  MutationLaunchAlaroGameArgs,
  MutationLaunchPekaplayGameArgs,
  MutationToggleFavoritesv2Args,
  Query,
  QueryCategoriesv2Args,
  QueryGamesByCategoryv2Args,
  QueryGamesv2Args,
  QueryGetGamesByGameIdsv2Args,
} from '../generated/federated';
import { gamePage } from '../pages/game';
import { textsOf } from '../texts';

const TAG_COLOURS: Record<string, { tagColor: string; textColor: string }> = {
  new: { tagColor: '#2fbf71', textColor: '#ffffff' },
  hot: { tagColor: '#ff5a36', textColor: '#ffffff' },
  jackpot: { tagColor: '#ffc933', textColor: '#2a1a00' },
  only: { tagColor: '#7b4dff', textColor: '#ffffff' },
};

function tagsOf(game: Game, context: Context): GameTagV2[] {
  const { tags } = textsOf(context);
  const names = [
    game.age < 0.07 && 'new',
    game.popularity > 0.94 && 'hot',
    game.hasJackpot && 'jackpot',
    game.isOurs && 'only',
  ].filter((name): name is keyof typeof tags => !!name);
  return names.map((name) => ({
    id: name,
    name: tags[name],
    tagColor: '',
    textColor: '',
    ...TAG_COLOURS[name],
  }));
}

export const gameIcon = (game: Game, { address }: Context) => ({
  url: address(`/pictures/game/${game.slug}.png?w=400`),
});

const toGameV2 = (game: Game, context: Context): GameV2 => ({
  id: `game-${game.gameId}`,
  name: game.name,
  gameId: game.gameId,
  provider: game.provider,
  slug: game.slug,
  demoAvailable: game.hasDemo,
  seo: { titleH1: game.name, seoText: `<p>${game.name} — ${game.provider}</p>` },
  icon: gameIcon(game, context),
  providerIcon: null,
  aggregator: game.aggregator,
  externalId: context.holds('unlaunchable') ? null : game.slug,
  gameProxyUrl: null,
  excludeFromBonuses: game.kind === 'live',
  customTags: tagsOf(game, context),
});

/** A page of a list as every games query answers it. Pages count from 1. */
function pageOf(
  games: Game[],
  input: { page?: number | null; limit?: number | null } = {},
  context: Context,
) {
  const page = input.page ?? 1;
  const limit = input.limit ?? games.length;
  return {
    items: games.slice((page - 1) * limit, page * limit).map((game) => toGameV2(game, context)),
    page,
    total: games.length,
    hasNextPage: page * limit < games.length,
  };
}

function categoryAnswer(category: Category, context: Context) {
  const { id, slug } = category;
  const name = category.name ?? textsOf(context).categories[category.slug];
  const icon = category.name === undefined ? slug : 'slots';
  return {
    id,
    slug,
    name,
    title: name,
    showRestGames: slug === 'popular',
    icon: { url: context.address(`/pictures/icon/${icon}.svg`) },
  };
}

const providers = (context: Context) =>
  catalogueOf(context).providers.map((provider) => ({
    id: slugOf(provider),
    provider,
    bigLogo: { url: context.address(`/pictures/provider/${slugOf(provider)}.svg`) },
  }));

const folded = (text: string) => slugOf(text).replaceAll('-', ' ');

/** All games have Latin names: a text without any of their letters finds none. */
function isNamed({ name, provider }: Game, text: string): boolean {
  const wanted = folded(text.trim());
  return wanted !== '' && `${folded(name)} ${folded(provider)}`.includes(wanted);
}

export const gameQueries = {
  gamesv2: ({ input }: QueryGamesv2Args, context) => {
    const { slug, gameIds, providerName, name, excludeId, sort } = input ?? {};
    const found = catalogueOf(context).games.filter(
      (game) =>
        (!slug || game.slug === slug) &&
        (!gameIds || gameIds.includes(game.gameId)) &&
        (!providerName || game.provider === providerName) &&
        (!name || isNamed(game, name)) &&
        !excludeId?.includes(`game-${game.gameId}`),
    );
    const games = sort === 'ADDED_DATE' ? found.toSorted((a, b) => a.age - b.age) : found;
    return pageOf(games, input ?? {}, context);
  },
  gamesByCategoryv2: ({ input }: QueryGamesByCategoryv2Args, context) => {
    const category = catalogueOf(context).categories.find(({ slug }) => slug === input?.slug);
    return {
      ...pageOf(category?.games ?? [], input ?? {}, context),
      category: category ? categoryAnswer(category, context) : null,
    };
  },
  getGamesByGameIdsv2: ({ gameIds }: QueryGetGamesByGameIdsv2Args, context) => ({
    success: true,
    games: [...catalogueOf(context).games, EXCHANGE]
      .filter(({ gameId }) => gameIds.includes(gameId))
      .map((game) => toGameV2(game, context)),
  }),
  getFavoritesv2: (_args, context) => ({ favorites: context.player().favourites }),

  categoryPlacementv2: (_args, context) => {
    const items = catalogueOf(context).categories.map((category) => categoryAnswer(category, context));
    return {
      categoryPlacement: {
        mainCategories: items.slice(0, 6),
        lobbyCategories: items,
        mainFavoritesPosition: 1,
        lobbyFavoritesPosition: 1,
        searchNavMenuCategory: items[0],
      },
    };
  },
  categoriesv2: ({ input }: QueryCategoriesv2Args, context) => ({
    success: true,
    categories: catalogueOf(context)
      .categories.filter(({ id }) => !input?.ids || input.ids.includes(id))
      .map((category) => categoryAnswer(category, context)),
  }),
  providerRankingv2: (_args, context) => ({
    providerList: providers(context),
    providerWidget: providers(context).slice(0, 12),
  }),
  tabsv2: (_args, context) => ({
    tabs: TABS.map(({ slug, categories }) => ({
      name: textsOf(context).categories[slug],
      slug,
      icon: context.address(`/pictures/icon/${slug}.svg`),
      categories: categories.map((categorySlug, index) => ({
        displayMethod: index === 0 ? '2' : '1',
        categoryName: textsOf(context).categories[categorySlug],
        categorySlug,
      })),
    })),
  }),
} satisfies Partial<Resolvers<Query>>;

/** The page of a game. It plays for the player's own money, or for nothing in a demo. */
function launch(slug: string, isDemo: boolean, context: Context): string {
  if (!gameOf(slug)) throw failure('casinoZive.errors.game_not_found');
  if (isDemo) return context.page(`/play/${slug}`, {}, 'games');
  const seat = randomUUID();
  context.world.seats.set(seat, context.player());
  return context.page(`/play/${slug}`, { seat }, 'games');
}

export const gameMutations = {
  toggleFavoritesv2: ({ gameId }: MutationToggleFavoritesv2Args, context) => {
    const player = context.player();
    const others = player.favourites.filter((favourite) => favourite !== gameId);
    player.favourites = others.length < player.favourites.length ? others : [gameId, ...others];
    return { success: true };
  },
  getGameLaunch: ({ input }: MutationGetGameLaunchArgs, context) => ({
    gameUrl: launch(input.gameCode, input.mode, context),
  }),
  launchAlaroGame({ input }: MutationLaunchAlaroGameArgs, context) {
    const gameUrl = launch(input.gameCode, input.mode, context);
    if (!context.holds('launch-html')) return { gameUrl, gameHtml: null, contentType: 'Redirect' };
    const seat = new URL(gameUrl).searchParams.get('seat');
    return { gameUrl: null, gameHtml: gamePage(input.gameCode, seat, context), contentType: 'HTML' };
  },
  launchPekaplayGame: ({ gameId }: MutationLaunchPekaplayGameArgs, context) =>
    launch(gameId, !context.accessToken, context),
} satisfies Partial<Resolvers<Mutation>>;
