import type { Game } from '../casino/games';
import { Dice } from '../random';
import { Canvas, darker, lighter } from './canvas';
import { halo, sparkles } from './effects';
import { title } from './lettering';
import { LOOKS } from './looks';
import { type MotifName, place } from './motifs';
import { SCENES } from './scenes';

type Composition = (canvas: Canvas, motifs: MotifName[], colour: string, dice: Dice) => string;

/** Ways to arrange up to three motifs above the title. */
const COMPOSITIONS: Record<'alone' | 'company' | 'close' | 'medal' | 'reels', Composition> = {
  alone: (canvas, [hero = 'star'], colour, dice) =>
    halo(canvas, colour, 200, 150, 210) + place(canvas, hero, 200, 146, 128, dice.between(-7, 7)),
  company: (canvas, [hero = 'star', left = hero, right = hero], colour, dice) =>
    halo(canvas, colour, 200, 150, 220) +
    place(canvas, left, 82, 138, 74, dice.between(-24, -8)) +
    place(canvas, right, 318, 138, 74, dice.between(8, 24)) +
    place(canvas, hero, 200, 152, 114, dice.between(-5, 5)),
  close: (canvas, [hero = 'star'], colour, dice) =>
    halo(canvas, colour, 200, 160, 250) +
    place(canvas, hero, 200 + dice.between(-16, 16), 168, 176, dice.between(-10, 10)),
  medal: (canvas, [hero = 'star'], colour) => {
    const gold = canvas.solid('#ffc21a');
    return `${halo(canvas, colour, 200, 150, 240)}<circle cx="200" cy="148" r="136" fill="${gold}" stroke="#5a3200" stroke-width="4"/><circle cx="200" cy="148" r="118" fill="${canvas.radial(
      [
        [0, lighter(colour, 0.35)],
        [1, darker(colour, 0.45)],
      ],
    )}" stroke="#5a3200" stroke-width="4"/>${place(canvas, hero, 200, 148, 98)}`;
  },
  reels: (canvas, motifs, _colour, dice) => {
    const [first = 'star', second = first, third = first] = dice.shuffle(motifs);
    const windows = [first, second, third]
      .map((name, index) => {
        const x = 78 + index * 122;
        return `<rect x="${x - 56}" y="62" width="112" height="170" rx="12" fill="${canvas.linear([
          [0, '#d9cfe8'],
          [0.3, '#ffffff'],
          [0.7, '#ffffff'],
          [1, '#c9bcdc'],
        ])}" stroke="#3a2010" stroke-width="3"/>${place(canvas, name, x, 147, 54)}`;
      })
      .join('');
    return `<rect x="6" y="44" width="388" height="206" rx="24" fill="${canvas.solid('#ffb81f')}" stroke="#5a3200" stroke-width="4"/>${windows}`;
  },
};

const COMPOSITION_NAMES = ['alone', 'alone', 'company', 'company', 'close', 'medal', 'reels'] as const;

/** What a game's name decides: its colours, its scene, and the dice for everything else. */
function setting(game: Game) {
  const dice = new Dice(game.slug);
  const look = LOOKS[game.theme];
  const [deep, bright, colour] = dice.pick(look.colours);
  return { dice, look, deep, bright, colour, scene: SCENES[dice.pick(look.scenes)] };
}

/** The world of a game without anybody in it. */
export function gameScene(game: Game): string {
  const canvas = new Canvas();
  const { dice, deep, bright, scene } = setting(game);
  return canvas.svg(400, 400, scene(canvas, deep, bright, dice));
}

/** The picture of a game: its world, its heroes and its name. */
export function gameTile(game: Game): string {
  const canvas = new Canvas();
  const { dice, look, deep, bright, colour, scene } = setting(game);
  const motifs = heroes(game, look.motifs, dice);
  const isSlot = game.kind === 'slot';
  const composition = isSlot ? dice.pick(COMPOSITION_NAMES) : dice.pick(['alone', 'close', 'alone'] as const);
  const ground = canvas.linear([
    [0, darker(deep, 0.6), 0],
    [0.55, darker(deep, 0.6), 0.8],
    [1, darker(deep, 0.75), 0.95],
  ]);
  return canvas.svg(
    400,
    400,
    [
      scene(canvas, deep, bright, dice),
      sparkles(dice, 9, 400, 260),
      COMPOSITIONS[composition](canvas, motifs, bright, dice),
      `<rect y="190" width="400" height="210" fill="${ground}"/>`,
      title(canvas, game.name, { font: dice.pick(look.fonts), colour, width: 350, height: 136, bottom: 374 }),
    ].join(''),
  );
}

/** Words that mean a motif without naming it. */
const MEANINGS: Record<string, MotifName> = {
  bea: 'bee',
  buzz: 'bee',
  carp: 'koi',
  count: 'bat',
  grizzly: 'bear',
  hive: 'bee',
  oinksalot: 'pig',
  perch: 'fish',
  pike: 'fish',
  rattlesnake: 'cactus',
  saturns: 'planet',
  sheriff: 'star',
  trout: 'fish',
  truffle: 'pig',
};

/** A game whose name speaks of one of the motifs shows it first. */
function heroes(game: Game, motifs: MotifName[], dice: Dice): MotifName[] {
  const words = game.slug.split('-').filter((word) => word.length > 2);
  const isNamed = (motif: MotifName) =>
    words.some((word) => {
      const name = motif.toLowerCase();
      return MEANINGS[word] === motif || word.startsWith(name) || name.includes(word.replace(/s$/, ''));
    });
  return [...new Set([...motifs.filter(isNamed), ...dice.shuffle(motifs)])];
}
