import type { Texts } from '../texts/en';
import { GAMES, type Game } from './games';
import { THEMES, type Theme } from './themes';

export type CategorySlug = keyof Texts['categories'];

const newest = (games: Game[]) => games.toSorted((a, b) => a.age - b.age);
const ofKind = (kind: Game['kind']) => GAMES.filter((game) => game.kind === kind);
const themed = (slug: CategorySlug) => {
  const themes = Object.entries(THEMES).filter(([, theme]: [string, Theme]) =>
    theme.categories?.includes(slug),
  );
  return GAMES.filter((game) => themes.some(([name]) => name === game.theme));
};

/** Every category with its games, in the order of the navigation. The id is what pages and sections name. */
export const CATEGORIES: { id: string; slug: CategorySlug; games: Game[] }[] = (
  [
    ['popular', GAMES.slice(0, 60)],
    ['new', newest(GAMES).slice(0, 40)],
    ['slots', ofKind('slot')],
    ['live', ofKind('live')],
    ['jackpots', GAMES.filter(({ hasJackpot }) => hasJackpot)],
    ['instant', ofKind('instant')],
    ['fruits', themed('fruits')],
    ['legends', themed('legends')],
    ['adventures', themed('adventures')],
    ['table', [...ofKind('table'), ...themed('table')]],
    ['cards', themed('cards')],
    ['sweets', themed('sweets')],
    ['fishing', themed('fishing')],
    ['numbers', ofKind('numbers')],
  ] satisfies [CategorySlug, Game[]][]
).map(([slug, games], index) => ({ id: String(101 + index), slug, games: [...new Set(games)] }));

/** The tabs of the lobby, each a few categories. */
export const TABS: { id: number; slug: CategorySlug; categories: CategorySlug[] }[] = [
  { id: 1, slug: 'popular', categories: ['popular', 'new', 'jackpots'] },
  { id: 2, slug: 'slots', categories: ['slots', 'fruits', 'legends', 'adventures', 'sweets'] },
  { id: 3, slug: 'live', categories: ['live', 'table', 'cards'] },
  { id: 4, slug: 'instant', categories: ['instant', 'numbers', 'fishing'] },
  { id: 5, slug: 'jackpots', categories: ['jackpots'] },
];
