import type { Context } from '../context';
import { Dice } from '../random';
import { CATEGORIES, type CategorySlug } from './categories';
import { EXCHANGE, GAMES, type Game, PROVIDERS, slugOf } from './games';

/** A category of the navigation has its name in the sandbox's texts, one of a studio has the studio's. */
export type Category = { id: string; games: Game[] } & (
  | { slug: CategorySlug; name?: undefined }
  | { slug: string; name: string }
);

type Catalogue = { games: Game[]; providers: string[]; categories: Category[] };

const demo: Catalogue = { games: GAMES, providers: PROVIDERS, categories: CATEGORIES };

const SIZE = { games: 3_000, providers: 80, categories: 60 };
const FIRST_WORDS = [
  'Amber',
  'Cobalt',
  'Maple',
  'Quiet',
  'Silver',
  'Northern',
  'Paper',
  'Clever',
  'Marble',
  'Copper',
];
const LAST_WORDS = ['Lantern', 'Harbour', 'Badger', 'Workshop', 'Meadow', 'Compass', 'Kettle'];
const SERIES = [
  'Gold',
  'Nights',
  'Rush',
  'Royale',
  'Express',
  'Legacy',
  'Jubilee',
  'Odyssey',
  'Reborn',
  'Carnival',
];

/** The demo's games and their sequels, as many as a real casino has. */
function enlarge({ games, providers, categories }: Catalogue): Catalogue {
  const studios = FIRST_WORDS.flatMap((first) => LAST_WORDS.map((last) => `${first} ${last}`));
  const allProviders = [...providers, ...studios].slice(0, SIZE.providers);
  const allGames = Array.from({ length: SIZE.games }, (_, index): Game => {
    const game = games[index % games.length] as Game;
    const part = Math.floor(index / games.length);
    if (part === 0) return game;
    const volume = Math.ceil(part / SERIES.length);
    const name = `${game.name} ${SERIES[(part - 1) % SERIES.length]}${volume > 1 ? ` ${volume}` : ''}`;
    const dice = new Dice(name);
    return {
      ...game,
      name,
      slug: slugOf(name),
      gameId: 20_001 + index,
      provider: dice.pick(allProviders),
      popularity: game.popularity * dice.next(),
      age: dice.next(),
      isOurs: false,
    };
  }).sort((a, b) => b.popularity - a.popularity);

  const grown = categories.map((category) => {
    const themes = new Set(category.games.map(({ theme }) => theme));
    return { ...category, games: allGames.filter(({ theme }) => themes.has(theme)) };
  });
  const ofStudios = allProviders.slice(0, SIZE.categories - grown.length).map((provider, index) => ({
    id: String(301 + index),
    slug: slugOf(provider),
    name: provider,
    games: allGames.filter((game) => game.provider === provider),
  }));
  return { games: allGames, providers: allProviders, categories: [...grown, ...ofStudios] };
}

let large: Catalogue | undefined;
const getLarge = () => (large ??= enlarge(demo));

/** The catalogue that the client gets. */
export const catalogueOf = ({ holds }: Pick<Context, 'holds'>) => (holds('large') ? getLarge() : demo);

/** Any game and studio that the sandbox can draw, whichever catalogue shows it. */
export const gameOf = (slug: string | null | undefined): Game | undefined =>
  [...getLarge().games, EXCHANGE].find((game) => game.slug === slug);
export const providerOf = (slug: string): string | undefined =>
  getLarge().providers.find((provider) => slugOf(provider) === slug);
