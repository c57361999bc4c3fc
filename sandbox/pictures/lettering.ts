/*
 * Measures and sets the text of the pictures with a fixed set of fonts. Widths are measured by
 * letting Resvg lay out the text, and are kept in a map because the same lines are asked for again
 * and again. A title goes through three steps: its words are broken into lines by measured width,
 * each line gets the largest size that fits, and the lines are stacked in four layers from shadow
 * to shine. The results are SVG text elements that still need these fonts when they are rendered.
 */
import { Resvg } from '@resvg/resvg-js';
import { type Canvas, darker, lighter } from './canvas';

/** The lettering of the pictures. Each family lies in one file of its package. */
export const FONTS = {
  'Luckiest Guy': 'luckiest-guy/400Regular/LuckiestGuy_400Regular',
  'Lilita One': 'lilita-one/400Regular/LilitaOne_400Regular',
  Cinzel: 'cinzel/900Black/Cinzel_900Black',
  'Russo One': 'russo-one/400Regular/RussoOne_400Regular',
  Rye: 'rye/400Regular/Rye_400Regular',
  Creepster: 'creepster/400Regular/Creepster_400Regular',
  Righteous: 'righteous/400Regular/Righteous_400Regular',
  Bungee: 'bungee/400Regular/Bungee_400Regular',
  Orbitron: 'orbitron/900Black/Orbitron_900Black',
  'Pirata One': 'pirata-one/400Regular/PirataOne_400Regular',
  Limelight: 'limelight/400Regular/Limelight_400Regular',
} as const;

export type FontName = keyof typeof FONTS;

/**
 * Resolved when the module loads, so a missing font package fails at the start and not in the
 * middle of a picture.
 */
export const fontFiles = Object.values(FONTS).map((path) =>
  require.resolve(`@expo-google-fonts/${path}.ttf`),
);

/**
 * The ampersand goes first; the other way round, the ampersand of a fresh &lt; would be escaped a
 * second time. These two are enough because the text stands between tags and not in an attribute.
 */
const escapeMarkup = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
/**
 * The files of Cinzel and Orbitron are the 900 cuts, as their paths show, so the weight is asked
 * for by name; the others are regular cuts and match the default.
 */
const attributes = (font: FontName) =>
  `font-family="${font}"${font === 'Cinzel' || font === 'Orbitron' ? ' font-weight="900"' : ''}`;

const widths = new Map<string, number>();

/** Width of a text at the size 1. */
export function widthOf(text: string, font: FontName): number {
  // The font is part of the key, since the same words differ in width from font to font.
  const key = `${font}:${text}`;
  const known = widths.get(key);
  if (known) return known;
  // Laid out at size 100 and divided by 100 below, so that callers can multiply the result by any
  // size.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4000 200"><text x="100" y="100" font-size="100" ${attributes(font)}>${escapeMarkup(text)}</text></svg>`;
  const file = require.resolve(`@expo-google-fonts/${FONTS[font]}.ttf`);
  // Loads just the one file that is needed, as a measurement does not touch the other families.
  const box = new Resvg(svg, { font: { fontFiles: [file], loadSystemFonts: false } }).getBBox();
  // Without a box the width is estimated at 0.6 a character, so four characters count as 2.4.
  const width = (box?.width ?? text.length * 60) / 100;
  widths.set(key, width);
  return width;
}

type Letters = { font: FontName; size: number; x: number; y: number; colour: string };

/** Plain letters from `x` on. */
export const letters = (text: string, { font, size, x, y, colour }: Letters) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${colour}" ${attributes(font)}>${escapeMarkup(text)}</text>`;

/** The words on the number of lines that fills a picture best: few lines, about as long as each other. */
function breakLines(text: string, font: FontName): string[] {
  const words = text.split(' ');
  // Widths are in units of the letter size: above 9 the text takes three lines, above 4.2 two,
  // otherwise one, but not more lines than it has words. A single long word therefore stays whole,
  // and a text of two words stops at two lines.
  const wanted = Math.min(words.length, widthOf(text, font) > 9 ? 3 : widthOf(text, font) > 4.2 ? 2 : 1);
  // Infinity lets the first complete split win; after that only a strictly shorter longest line
  // replaces it, so the earlier split stays when two are equal.
  let best: string[] = [text];
  let bestWidth = Number.POSITIVE_INFINITY;
  // Tries every way to cut the words, in order, into the wanted number of lines. Three words A B C
  // on two lines are tried as A / B C and as A B / C.
  const place = (lines: string[], rest: string[]) => {
    if (lines.length === wanted) {
      // All lines are used but words are left over, so this split would lose part of the title.
      if (rest.length > 0) return;
      const longest = Math.max(...lines.map((line) => widthOf(line, font)));
      if (longest < bestWidth) [best, bestWidth] = [lines, longest];
      return;
    }
    // The line may also take all remaining words. If lines are still missing then, the next call
    // has nothing to loop over and that branch ends without a result.
    for (let count = 1; count <= rest.length; count++) {
      place([...lines, rest.slice(0, count).join(' ')], rest.slice(count));
    }
  };
  place([], words);
  return best;
}

type Look = {
  font: FontName;
  colour: string;
  width: number;
  height: number;
  bottom: number;
  centre?: number;
};

/** A title with body: shadow, dark rim, and letters that shine from above. Its last line stands on `bottom`. */
export function title(
  canvas: Canvas,
  text: string,
  { font, colour, width, height, bottom, centre = 200 }: Look,
) {
  const lines = breakLines(text, font);
  const sizes = lines.map((line) => Math.min(width / widthOf(line, font), height / lines.length / 0.86, 104));
  // Registers the gradient on the canvas, so the title has to be built before the canvas writes
  // its SVG. The gradient is measured on the box of each text element, so every line shines from
  // white at its top.
  const paint = canvas.linear([
    [0, '#ffffff'],
    [0.42, lighter(colour, 0.55)],
    [0.55, colour],
    [1, darker(colour, 0.12)],
  ]);
  // Lines are set from the last one upwards, which keeps the bottom fixed however many there are.
  // With a bottom of 380 and a last line of size 70, the next baseline is 380 - 63 = 317.
  let baseline = bottom;
  const placed = lines
    .map((line, index) => ({ line, size: sizes[index] ?? 40 }))
    .reverse()
    .map(({ line, size }) => {
      const y = baseline;
      baseline -= size * 0.9;
      return `<text x="${centre}" y="${y.toFixed(1)}" font-size="${size.toFixed(1)}" text-anchor="middle" ${attributes(font)} STYLE>${escapeMarkup(line)}</text>`;
    })
    .join('');
  // The lines are laid out once and reused for every layer; only the style and the shift downwards
  // differ, so the layers cannot drift apart.
  const layer = (style: string, shift = 0) =>
    `<g transform="translate(0 ${shift})" stroke-linejoin="round">${placed.replaceAll('STYLE', style)}</g>`;
  // Back to front: the wide translucent shadow, the dark rim, a narrower rim in a milder shade,
  // then the letters without a stroke. A stroke lies half outside the outline, so the 15 of the
  // rim shows as 7.5, and the filled letters on top hide the inner half.
  return (
    layer('fill="#0d0418" stroke="#0d0418" stroke-width="20" stroke-opacity=".45"', 7) +
    layer(`fill="${darker(colour, 0.8)}" stroke="${darker(colour, 0.8)}" stroke-width="15"`, 3) +
    layer(`fill="${darker(colour, 0.45)}" stroke="${darker(colour, 0.45)}" stroke-width="5"`, 2) +
    layer(`fill="${paint}"`)
  );
}
