import type { Dice } from '../random';
import { type Canvas, darker, lighter, mix } from './canvas';

/** Where a picture plays: a square of 400 behind the motif, from a deep and a bright colour. */
type Scene = (canvas: Canvas, deep: string, bright: string, dice: Dice) => string;

const fill = (paint: string) => `<rect width="400" height="400" fill="${paint}"/>`;

const sky = (canvas: Canvas, deep: string, bright: string) =>
  fill(
    canvas.linear([
      [0, deep],
      [0.7, bright],
      [1, lighter(bright, 0.25)],
    ]),
  );

const glow = (canvas: Canvas, colour: string, x: number, y: number, r: number, opacity = 0.9) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${canvas.radial([
    [0, colour, opacity],
    [0.45, colour, opacity * 0.45],
    [1, colour, 0],
  ])}"/>`;

const dots = (dice: Dice, count: number, colour: string, low: number, high: number, maxY = 400) =>
  Array.from({ length: count }, () => {
    const [x, y, r] = [dice.between(0, 400), dice.between(0, maxY), dice.between(low, high)];
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${r.toFixed(1)}" fill="${colour}" fill-opacity="${dice.between(0.3, 0.95).toFixed(2)}"/>`;
  }).join('');

/** A row of hills, waves or roofs: one outline from left to right, filled down to the ground. */
const ridge = (points: [number, number][], colour: string) =>
  `<path d="M0 400 ${points.map(([x, y]) => `L${x.toFixed(0)} ${y.toFixed(0)}`).join(' ')} L400 400Z" fill="${colour}"/>`;

const hills = (dice: Dice, y: number, height: number, colour: string) => {
  const [a, b] = [dice.between(0, height), dice.between(0, height)];
  return `<path d="M0 ${y + a} C80 ${y - height} 150 ${y - height + b} 220 ${y} C290 ${y + height} 340 ${y - b} 400 ${y - a / 2} L400 400 L0 400Z" fill="${colour}"/>`;
};

export const SCENES = {
  rays: (canvas, deep, bright, dice) => {
    const count = dice.pick([12, 16, 20]);
    const turn = dice.between(0, 30);
    const ray = `M0 0 L-${(400 * Math.tan(Math.PI / count / 2)).toFixed(0)} -400 L${(400 * Math.tan(Math.PI / count / 2)).toFixed(0)} -400Z`;
    const rays = Array.from(
      { length: count },
      (_, index) =>
        `<path d="${ray}" transform="translate(200 170) rotate(${turn + (index * 360) / count})"/>`,
    ).join('');
    return `${fill(
      canvas.radial(
        [
          [0, lighter(bright, 0.25)],
          [0.55, bright],
          [1, deep],
        ],
        'cx=".5" cy=".42" r=".75"',
      ),
    )}<g fill="${lighter(bright, 0.5)}" fill-opacity=".28">${rays}</g>`;
  },
  desert: (canvas, deep, bright, dice) =>
    `${sky(canvas, deep, bright)}${glow(canvas, '#fff3c4', dice.between(90, 310), 130, 150)}<path d="M30 270 L90 190 L150 270Z M250 262 L330 150 L400 262Z" fill="${mix(deep, bright, 0.55)}"/>${hills(dice, 262, 24, mix(bright, '#8a4a12', 0.35))}${hills(dice, 310, 20, mix(bright, '#6b3208', 0.55))}`,
  night: (canvas, deep, bright, dice) =>
    `${sky(canvas, darker(deep, 0.3), bright)}${dots(dice, 50, '#ffffff', 0.6, 2.2, 250)}${glow(canvas, '#fffbe0', 300, 80, 110, 0.7)}<circle cx="300" cy="80" r="34" fill="#fffbe0"/>${hills(dice, 270, 30, darker(bright, 0.45))}${hills(dice, 315, 20, darker(deep, 0.5))}`,
  sea: (canvas, deep, bright, dice) => {
    const shafts = Array.from({ length: 5 }, (_, index) => {
      const x = index * 95 + dice.between(-20, 20);
      return `<path d="M${x} 0 L${x + 50} 0 L${x - 30} 400 L${x - 130} 400Z"/>`;
    }).join('');
    return `${fill(
      canvas.linear([
        [0, lighter(bright, 0.3)],
        [0.4, bright],
        [1, deep],
      ]),
    )}<g fill="#ffffff" fill-opacity=".13">${shafts}</g>${dots(dice, 30, '#e6fbff', 2, 9)}${hills(dice, 340, 18, darker(deep, 0.3))}`;
  },
  forest: (canvas, deep, bright, dice) => {
    const trees = (y: number, size: number, colour: string) =>
      Array.from({ length: 9 }, (_, index) => {
        const x = index * 50 + dice.between(-14, 14);
        const top = y - size * dice.between(0.7, 1.2);
        return `<path d="M${x} ${top} L${x + size * 0.36} ${y} L${x - size * 0.36} ${y}Z" fill="${colour}"/>`;
      }).join('') + fill('none');
    return `${sky(canvas, deep, bright)}${glow(canvas, '#fff6c9', 200, 150, 190, 0.75)}${trees(260, 130, mix(deep, bright, 0.5))}${trees(320, 150, mix(deep, bright, 0.2))}${hills(dice, 300, 10, darker(deep, 0.25))}`;
  },
  snow: (canvas, deep, bright, dice) =>
    `${sky(canvas, deep, bright)}${ridge(
      [
        [0, 250],
        [70, 150],
        [120, 210],
        [200, 110],
        [290, 220],
        [340, 170],
        [400, 240],
      ],
      lighter(bright, 0.45),
    )}${ridge(
      [
        [0, 290],
        [90, 230],
        [180, 290],
        [300, 220],
        [400, 300],
      ],
      lighter(bright, 0.7),
    )}${hills(dice, 320, 16, '#ffffff')}${dots(dice, 60, '#ffffff', 1.5, 5)}`,
  space: (canvas, deep, bright, dice) =>
    `${fill(darker(deep, 0.35))}${glow(canvas, bright, dice.between(60, 160), 120, 230, 0.75)}${glow(canvas, mix(bright, '#ff4fa3', 0.5), 310, 260, 210, 0.6)}${dots(dice, 90, '#ffffff', 0.6, 2.4)}`,
  table: (canvas, deep, bright) =>
    `${fill(
      canvas.radial(
        [
          [0, lighter(bright, 0.18)],
          [0.6, bright],
          [1, deep],
        ],
        'cx=".5" cy=".35" r=".8"',
      ),
    )}<g fill="none" stroke="#ffe2a6" stroke-opacity=".4"><path d="M-20 250 C80 350 320 350 420 250" stroke-width="5"/><path d="M-20 280 C80 385 320 385 420 280" stroke-width="2"/></g>`,
  studio: (canvas, deep, bright, dice) => {
    const panels = Array.from(
      { length: 7 },
      (_, index) =>
        `<rect x="${index * 60 - 6}" y="0" width="44" height="300" rx="6" fill="${mix(deep, bright, dice.between(0.15, 0.6))}"/>`,
    ).join('');
    return `${fill(darker(deep, 0.2))}${panels}${glow(canvas, '#ffe9b8', 200, 60, 240, 0.65)}${dots(dice, 14, '#ffe9b8', 3, 11, 150)}<path d="M0 300 C120 270 280 270 400 300 L400 400 L0 400Z" fill="${canvas.solid(bright)}"/><path d="M0 300 C120 270 280 270 400 300" fill="none" stroke="#ffd86b" stroke-width="6"/>`;
  },
  curtain: (canvas, deep, bright) => {
    const folds = Array.from({ length: 10 }, (_, index) => {
      const paint = canvas.linear(
        [
          [0, darker(deep, 0.25)],
          [0.5, bright],
          [1, darker(deep, 0.25)],
        ],
        'x1="0" y1="0" x2="1" y2="0"',
      );
      return `<rect x="${index * 40}" width="41" height="400" fill="${paint}"/>`;
    }).join('');
    return `${folds}${glow(canvas, '#fff0c2', 200, 160, 220, 0.7)}`;
  },
  candy: (canvas, deep, bright, dice) =>
    `${sky(canvas, lighter(bright, 0.45), lighter(bright, 0.7))}${dots(dice, 8, '#ffffff', 20, 40, 130)}${hills(dice, 220, 50, lighter(bright, 0.2))}${hills(dice, 280, 34, bright)}${hills(dice, 325, 20, mix(bright, deep, 0.5))}${dots(dice, 24, '#ffffff', 2, 6)}`,
  cave: (canvas, deep, bright, dice) => {
    const spikes = (side: 0 | 400) =>
      Array.from({ length: 8 }, (_, index) => {
        const x = index * 56 + dice.between(-10, 10);
        const tip = side ? 400 - dice.between(60, 130) : dice.between(40, 110);
        return `<path d="M${x - 34} ${side} L${x} ${tip} L${x + 34} ${side}Z"/>`;
      }).join('');
    return `${fill(darker(deep, 0.3))}${glow(canvas, bright, 200, 190, 260, 1)}<g fill="${darker(deep, 0.55)}">${spikes(0)}${spikes(400)}</g>${dots(dice, 30, lighter(bright, 0.6), 1, 3.5)}`;
  },
  city: (canvas, deep, bright, dice) => {
    const houses = Array.from({ length: 11 }, (_, index) => {
      const [height, x] = [dice.between(90, 230), index * 38];
      const windows = Array.from(
        { length: 8 },
        (_, row) =>
          `<rect x="${x + 7 + (row % 2) * 13}" y="${330 - height + 14 + row * 11}" width="7" height="6" fill="#ffe9a8" fill-opacity="${dice.chance(0.6) ? 0.85 : 0.1}"/>`,
      ).join('');
      return `<rect x="${x}" y="${330 - height}" width="36" height="${height + 80}" fill="${mix(deep, bright, dice.between(0.05, 0.3))}"/>${windows}`;
    }).join('');
    return `${sky(canvas, darker(deep, 0.2), bright)}${glow(canvas, lighter(bright, 0.5), 200, 180, 220, 0.7)}${houses}`;
  },
} satisfies Record<string, Scene>;

export type SceneName = keyof typeof SCENES;
