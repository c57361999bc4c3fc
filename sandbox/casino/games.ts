import { Dice } from '../random';
import { type GameKind, THEMES, type ThemeName } from './themes';

export type Game = {
  slug: string;
  name: string;
  gameId: number;
  theme: ThemeName;
  kind: GameKind;
  provider: string;
  /** 0 to 1: the order of every list. */
  popularity: number;
  /** Smaller is newer. */
  age: number;
  hasJackpot: boolean;
  hasDemo: boolean;
  isOurs: boolean;
  /** Which of the three launches the game takes. */
  aggregator: 'alaro' | 'pekaplay' | 'direct';
};

const SLOT_STUDIOS = [
  'Lumen Forge',
  'Tidewell',
  'Brass Otter',
  'Papaya Circuit',
  'Tin Comet',
  'Oakhollow',
  'Pixel Orchard',
  'Saffron Works',
  'Umbra Nine',
  'Wildfern',
  'Zephyr Mill',
  'Hatch and Hare',
  'Inkwell Games',
  'Juniper Sky',
  'Velvet Algebra',
  'Norrland Play',
];
const STUDIOS: Record<GameKind, string[]> = {
  slot: SLOT_STUDIOS,
  live: ['Salon Azure', 'Croupier House', 'Studio Meridian'],
  instant: ['Fastlane Toys', 'Papaya Circuit', 'Quick Kestrel'],
  table: ['Oakhollow', 'Green Baize Co', 'Velvet Algebra'],
  numbers: ['Lucky Barrel Lab', 'Green Baize Co'],
};

export const PROVIDERS = [...new Set(Object.values(STUDIOS).flat())];

export const slugOf = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[^a-zA-Z0-9 -]/g, '')
    .toLowerCase()
    .replace(/[ -]+/g, '-');

const SEQUELS = ['Deluxe', 'Returns', 'Hold and Keep', 'Second Helping', 'Extra'];

/** Successful slots get a second part. */
const withSequels = (names: string[], kind: GameKind) =>
  names.flatMap((name, index) =>
    kind === 'slot' && index % 6 === 2 ? [name, `${name} ${SEQUELS[name.length % SEQUELS.length]}`] : [name],
  );

const themeNames = Object.keys(THEMES) as ThemeName[];

export const GAMES: Game[] = themeNames
  .flatMap((theme) => {
    const { kind, names } = THEMES[theme];
    return withSequels(names, kind).map((name) => ({ theme, kind, name }));
  })
  .map(({ theme, kind, name }, index) => {
    const dice = new Dice(name);
    return {
      slug: slugOf(name),
      name,
      gameId: 10_001 + index,
      theme,
      kind,
      provider: dice.pick(STUDIOS[kind]),
      popularity: dice.next(),
      age: dice.next(),
      hasJackpot: kind === 'slot' && dice.chance(0.16),
      hasDemo: kind !== 'live' && dice.chance(0.85),
      isOurs: dice.chance(0.04),
      aggregator: dice.pick(['alaro', 'pekaplay', 'direct', 'direct']),
    } satisfies Game;
  })
  .sort((a, b) => b.popularity - a.popularity);

/** The betting exchange is a product of its own: it is launched like a game, but no list shows it. */
export const EXCHANGE: Game = {
  slug: 'exchange',
  name: 'Exchange',
  gameId: 978_148_859,
  theme: 'wheel',
  kind: 'table',
  provider: 'Green Baize Co',
  popularity: 0,
  age: 1,
  hasJackpot: false,
  hasDemo: false,
  isOurs: false,
  aggregator: 'pekaplay',
};
