/*
 * Composes pictures as SVG text: single motifs, banners, wide scenes, side pictures of cards,
 * studio logos, payment signs and QR codes. Most drawings create a Canvas, build their layers as
 * strings and hand the joined body to its svg method, which adds the gradients collected on the
 * way. Layers are joined from back to front, so the order of the terms decides what covers what.
 * Scattered stars and the look of a logo come from dice started with a text such as the picture's
 * name. Payment signs and QR codes use flat colours and write their SVG without a Canvas.
 */
import { toQR } from 'toqr';
import type { PaymentKind } from '../casino/paymentMethods';
import type { BonusName } from '../players/bonuses';
import { Dice } from '../random';
import type { Texts } from '../texts/en';
import { Canvas, darker, lighter } from './canvas';
import { halo, sparkles } from './effects';
import { FONTS, type FontName, letters, widthOf } from './lettering';
import { type MotifName, place } from './motifs';
import { SCENES, type SceneName } from './scenes';

/** One motif alone, on nothing. */
export function motifAlone(name: MotifName): string {
  // A Canvas serves one picture, since it numbers its gradients from d0 and writes out all it has
  // collected. Place runs as an argument, before svg itself, so what it registers on the canvas is
  // there when the definitions are written.
  const canvas = new Canvas();
  return canvas.svg(200, 200, place(canvas, name, 100, 100, 96));
}

/**
 * The order counts: hero, then the companion at the lower left, then the one at the upper right.
 * For welcome the gift stands in the middle, the coin left and the cards right. The key type comes
 * from the texts, so a new banner there does not compile until it has its three motifs here.
 */
const BANNER_MOTIFS: Record<keyof Texts['banners'], [MotifName, MotifName, MotifName]> = {
  welcome: ['gift', 'coin', 'cards'],
  jackpot: ['chest', 'diamond', 'coin'],
  cashback: ['sack', 'coin', 'chips'],
  live: ['dealer', 'roulette', 'cards'],
  sport: ['football', 'trophy', 'star'],
  fresh: ['fox', 'rocket', 'candy'],
  wheel: ['luckyWheel', 'gift', 'clover'],
  vip: ['crown', 'diamond', 'chips'],
};

/** The right side of a banner: a hero with two companions, without a ground of its own. */
export function bannerArt(name: keyof Texts['banners']): string {
  // The hero is placed last so that it covers the edges of its companions. The stars get a field
  // 400 wide that is moved 80 to the right: positions from 20 to 380 land at 100 to 460 of the 480
  // units.
  const canvas = new Canvas();
  const [hero, left, right] = BANNER_MOTIFS[name];
  return canvas.svg(
    480,
    400,
    halo(canvas, '#ffffff', 265, 200, 200) +
      // The banner's text stands to the left.
      `<g transform="translate(80 0)">${sparkles(new Dice(name), 8, 400, 400)}</g>` +
      place(canvas, left, 105, 275, 78, -16) +
      place(canvas, right, 410, 105, 72, 16) +
      place(canvas, hero, 270, 205, 158, 4),
  );
}

/**
 * Read by position in wide: both colours go to the scene, and the bright one also tints the halo.
 * Both are plain strings, so the compiler does not notice when they are swapped.
 */
type Scenery = [hero: MotifName, scene: SceneName, deep: string, bright: string];

/**
 * Kept apart from the bonuses even where the names agree: cashback is a sack on blue here and a
 * coin on green there, so a change to one does not reach the other.
 */
const ACTIONS: Record<keyof Texts['quickActions'], Scenery> = {
  welcome: ['gift', 'rays', '#3a0a8c', '#a03fff'],
  live: ['dealer', 'studio', '#0a3a2a', '#1f8f5f'],
  jackpots: ['chest', 'rays', '#7a2d0c', '#ffb01f'],
  instant: ['rocket', 'space', '#1a0a4a', '#ff3f7f'],
  sport: ['football', 'rays', '#0a4a1a', '#4fb53f'],
  cashback: ['sack', 'rays', '#0a2a6b', '#3f8fff'],
  vip: ['crown', 'curtain', '#3a2408', '#a8762b'],
};

/**
 * The first entry also serves alone as the small icon of the bonus. Gift and birthday both name
 * the cupcake, so their icons are the same drawing although their wide pictures differ.
 */
const BONUSES: Record<BonusName, Scenery> = {
  welcome: ['gift', 'rays', '#3a0a8c', '#a03fff'],
  reload: ['sack', 'city', '#0a2a4a', '#2f8fd0'],
  spins: ['koi', 'sea', '#05305f', '#1f9fd9'],
  cashback: ['coin', 'rays', '#0a4a2a', '#2fb56f'],
  gift: ['cupcake', 'candy', '#c2257c', '#ff8fc7'],
  high: ['balloon', 'night', '#0a2a5a', '#5f7fe0'],
  birthday: ['cupcake', 'curtain', '#5a0a3a', '#e03f8f'],
};

/**
 * These keys are also the names cardArt accepts. The longer format is chosen there by name, so
 * another high card needs a change in both places.
 */
const CARDS: Record<'week' | 'friend' | 'app' | 'start' | 'limits', MotifName> = {
  week: 'trophy',
  friend: 'fox',
  app: 'lightning',
  start: 'gift',
  limits: 'owl',
};

/** A wide picture: the motif before its scene. */
function wide([hero, scene, deep, bright]: Scenery, width: number, height: number): string {
  // Scenes are scaled from a width of 400, and their height 170 is moved to 46 percent of the
  // picture's height. At 420 by 240 the scale is 1.05 and the shift 110.4 - 178.5 = -68.1, so the
  // upper part of the scene is cut off by the view box.
  const canvas = new Canvas();
  // One set of dice serves the scene first and the stars after it, so a scene that throws more or
  // fewer times also moves the stars. Gift before rays starts from the same text for the quick
  // action and for the bonus.
  const dice = new Dice(hero + scene);
  const scale = width / 400;
  const middle = height * 0.5;
  return canvas.svg(
    width,
    height,
    `<g transform="translate(0 ${height * 0.46 - 170 * scale}) scale(${scale})">${SCENES[scene](canvas, deep, bright, dice)}</g>` +
      halo(canvas, bright, width / 2, middle, height * 0.75) +
      sparkles(dice, 8, width, height) +
      place(canvas, hero, width / 2, middle, height * 0.42, -4),
  );
}
export const actionArt = (name: keyof Texts['quickActions']) => wide(ACTIONS[name], 420, 240);
export const bonusArt = (name: BonusName) => wide(BONUSES[name], 576, 266);
/**
 * Index 0 is the hero; scene and colours of the entry are not used for the icon.
 */
export const bonusIcon = (name: BonusName) => motifAlone(BONUSES[name][0]);

/** The narrow picture at the side of a card; the higher cards take a longer one. */
export function cardArt(name: keyof typeof CARDS): string {
  const canvas = new Canvas();
  // Start and limits get 476 units, the others 312. Halo and motif hang on the middle, 238 or 156,
  // so they stay centred in both formats.
  const height = name === 'start' || name === 'limits' ? 476 : 312;
  const middle = height / 2;
  return canvas.svg(
    200,
    height,
    halo(canvas, '#ffffff', 110, middle, 110) +
      sparkles(new Dice(name), 6, 200, height) +
      place(canvas, CARDS[name], 112, middle + 4, 84, 6),
  );
}

/**
 * Drawn around the origin and reaching at most 28 units from it, because the logo moves the sign
 * to 40, 44: it then ends at 68, before the letters at 80. Shapes without a fill take the gradient
 * of the group around them; the dark ones lie on top and look like holes.
 */
const MARKS = [
  '<circle r="26"/><circle r="12" fill="#12061f"/>',
  '<path d="M-26 22 L0 -26 L26 22Z"/>',
  '<path d="M0 -28 L28 0 L0 28 L-28 0Z"/><path d="M0 -12 L12 0 L0 12 L-12 0Z" fill="#12061f"/>',
  '<path d="M-26 -22 h22 v44 h-22z M4 -22 h22 v20 h-22z M4 4 h22 v18 h-22z"/>',
  '<path d="M-26 10 C-26 -34 26 -34 26 10 L12 10 C12 -14 -12 -14 -12 10Z M-26 18 h52 v8 h-52z"/>',
  '<path d="M0 -28 L8 -8 L28 0 L8 8 L0 28 L-8 8 L-28 0 L-8 -8Z"/>',
  '<path d="M-28 -14 C-10 -30 10 2 28 -14 L28 14 C10 30 -10 -2 -28 14Z"/>',
] as const;

/** A studio's wordmark with its sign, as shapes: no font is needed to show it. */
export function providerLogo(name: string): string {
  // Font, colour and sign are picked from the same dice in this order. Another pick in between, or
  // a longer list, can give existing studios a different logo.
  const dice = new Dice(`${name} logo`);
  const canvas = new Canvas();
  const font = dice.pick(Object.keys(FONTS) as FontName[]);
  const colour = dice.pick(['#ffffff', '#ffd43b', '#7fe9ff', '#ff8fb5', '#a8ff9b', '#c9b0ff', '#ffb36b']);
  const size = 52;
  // The measured width is for size 1. A name 3.5 wide takes 182 units at size 52, and the picture
  // becomes 278 wide: 80 before the letters for the sign and 16 after them.
  const width = widthOf(name, font) * size;
  const sign = `<g transform="translate(40 44)" fill="${canvas.linear([
    [0, lighter(colour, 0.4)],
    [1, darker(colour, 0.2)],
  ])}">${dice.pick(MARKS)}</g>`;
  return canvas.svg(width + 96, 88, `${sign}${letters(name, { font, size, x: 80, y: 62, colour })}`);
}

/**
 * Shapes lie on a field of 108 by 68 and are white through the group around them. Details that
 * look cut out, such as the stripe of the card or the button of the phone, repeat the ground
 * colour inside the shape, so both places have to change together.
 */
const PAYMENTS: Record<PaymentKind, { ground: string; shape: string }> = {
  card: {
    ground: '#2f5fe0',
    shape:
      '<rect x="30" y="18" width="48" height="32" rx="5"/><path d="M30 27h48" stroke="#2f5fe0" stroke-width="6"/>',
  },
  bank: {
    ground: '#1f8f6b',
    shape:
      '<path d="M54 14 82 28v4H26v-4z M32 34h6v14h-6z M51 34h6v14h-6z M70 34h6v14h-6z M26 50h56v5H26z"/>',
  },
  mobile: {
    ground: '#3fa83f',
    shape:
      '<rect x="42" y="12" width="24" height="42" rx="5"/><circle cx="54" cy="47" r="2.5" fill="#3fa83f"/>',
  },
  instant: { ground: '#7b3fe0', shape: '<path d="M58 10 36 37h14l-4 20 24-29H55z"/>' },
  crypto: {
    ground: '#f0932b',
    shape:
      '<path d="M54 11 76 23v24L54 59 32 47V23z"/><path d="M54 22 66 29v13l-12 7-12-7V29z" fill="#f0932b"/>',
  },
  byHand: {
    ground: '#4a5a7a',
    shape: '<path d="M30 30h36V20l16 15-16 15V40H30z"/>',
  },
};

export const paymentLogo = (kind: PaymentKind) => {
  const { ground, shape } = PAYMENTS[kind];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 108 68"><rect width="108" height="68" rx="12" fill="${ground}"/><g fill="#ffffff">${shape}</g></svg>`;
};

/** A real code that a phone can read. */
export function qrCode(text: string): string {
  // The cells come as one flat list, row after row, so the side is the root of their number: 441
  // cells make a code of 21 by 21.
  const cells = toQR(text);
  const side = Math.sqrt(cells.length);
  // Each dark cell becomes a square of one unit, moved by 4 for the margin. With a side of 21,
  // index 22 is column 1 and row 1 and starts at 5 5. Array.from gives strings even if the cells
  // arrive in a typed array, whose own map could hold numbers only.
  const path = Array.from(cells, (isDark, index) =>
    isDark ? `M${(index % side) + 4} ${Math.floor(index / side) + 4}h1v1h-1z` : '',
  ).join('');
  // Four empty cells on either side form the quiet zone that readers need to find the code, so 21
  // becomes 29. The white ground belongs to it: on a dark page the margin would otherwise vanish.
  const full = side + 8;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${full} ${full}"><rect width="${full}" height="${full}" fill="#fff"/><path d="${path}"/></svg>`;
}
