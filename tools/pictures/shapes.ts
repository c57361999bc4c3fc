/**
 * The things that the pictures show, drawn in one manner: soft solids lit from the upper left, no outlines,
 * the brand's lozenge as the mark on coins and sparks. Each function gives SVG at a point of its scene.
 */
export type Tint = { light: string; base: string; deep: string };

export const TEAL: Tint = { light: '#7CF5E2', base: '#00C7B1', deep: '#00766B' };
export const VIOLET: Tint = { light: '#B48AF0', base: '#753BBD', deep: '#45207A' };
export const GOLD: Tint = { light: '#FFF0B8', base: '#FFCB45', deep: '#C87F0E' };
export const RED: Tint = { light: '#FF8FA3', base: '#FF2F55', deep: '#A3102E' };
export const GREEN: Tint = { light: '#7BF0A4', base: '#00B147', deep: '#006D2C' };
export const SLATE: Tint = { light: '#8E93A3', base: '#5A5F70', deep: '#343847' };
export const PAPER: Tint = { light: '#FFFFFF', base: '#E9ECF4', deep: '#B4BACB' };

let made = 0;
const round = (n: number) => Math.round(n * 100) / 100;

type Stop = readonly [offset: number, colour: string, opacity?: number];
const stops = (all: readonly Stop[]) =>
  all
    .map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/** A gradient and the shape that `draw` fills with it. Angle 90 runs from top to bottom. */
export function shaded(angle: number, all: readonly Stop[], draw: (paint: string) => string): string {
  const id = `g${++made}`;
  const [x, y] = [Math.cos((angle * Math.PI) / 180) / 2, Math.sin((angle * Math.PI) / 180) / 2].map(
    round,
  ) as [number, number];
  return `<linearGradient id="${id}" x1="${0.5 - x}" y1="${0.5 - y}" x2="${0.5 + x}" y2="${0.5 + y}">${stops(all)}</linearGradient>${draw(`url(#${id})`)}`;
}

/** The usual light on a solid. */
export const lit = ({ light, base, deep }: Tint, draw: (paint: string) => string, angle = 55) =>
  shaded(
    angle,
    [
      [0, light],
      [0.45, base],
      [1, deep],
    ],
    draw,
  );

/** Light that fades to nothing. */
export function halo(cx: number, cy: number, rx: number, ry: number, colour: string, opacity = 0.5): string {
  const id = `g${++made}`;
  const fade: Stop[] = [
    [0, colour, opacity],
    [0.5, colour, opacity * 0.35],
    [1, colour, 0],
  ];
  return `<radialGradient id="${id}">${stops(fade)}</radialGradient><ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`;
}

export const shadow = (cx: number, cy: number, rx: number, ry = rx * 0.16) =>
  halo(cx, cy, rx, ry, '#000', 0.55);

export const place = (x: number, y: number, turn: number, content: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

export const box = (x: number, y: number, w: number, h: number, r: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;

export const stroke = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

const lozengePath = (s: number, k = 1) => `M0 ${-s * k}L${s} 0L0 ${s * k}L${-s} 0Z`;

/** A spark: a lozenge with hollow sides. */
export const spark = (x: number, y: number, s: number, colour = '#fff', opacity = 1) =>
  `<path transform="translate(${x} ${y})" d="M0 ${-s}Q${s * 0.14} ${-s * 0.14} ${s} 0Q${s * 0.14} ${s * 0.14} 0 ${s}Q${-s * 0.14} ${s * 0.14} ${-s} 0Q${-s * 0.14} ${-s * 0.14} 0 ${-s}Z" fill="${colour}" opacity="${opacity}"/>`;

/** A coin; `lean` is how much of its face shows, 1 from the front, 0.35 nearly flat on the table. */
export function coin(
  x: number,
  y: number,
  r: number,
  { lean = 0.9, turn = 0, tint = GOLD, mark = true } = {},
): string {
  const [ry, edge] = [r * lean, r * (0.1 + 0.26 * (1 - lean))];
  const face = (k: number, paint: string, more = '') =>
    `<ellipse rx="${round(r * k)}" ry="${round(ry * k)}" fill="${paint}" ${more}/>`;
  return place(
    x,
    y,
    turn,
    shaded(
      0,
      [
        [0, tint.deep],
        [0.25, tint.base],
        [0.4, tint.light],
        [0.6, tint.base],
        [1, tint.deep],
      ],
      (paint) =>
        `<path d="M${-r} 0V${round(edge)}A${r} ${round(ry)} 0 0 0 ${r} ${round(edge)}V0Z" fill="${paint}"/>`,
    ) +
      shaded(
        60,
        [
          [0, tint.light],
          [0.5, tint.base],
          [1, tint.deep],
        ],
        (paint) => face(1, paint),
      ) +
      shaded(
        60,
        [
          [0, tint.deep],
          [0.35, tint.base],
          [1, tint.light],
        ],
        (paint) => face(0.8, paint),
      ) +
      shaded(
        60,
        [
          [0, tint.base],
          [1, tint.light],
        ],
        (paint) => face(0.74, paint, 'opacity="0.75"'),
      ) +
      (mark
        ? `<path d="${lozengePath(round(r * 0.36), lean)}" transform="translate(0 ${round(r * 0.045)})" fill="${tint.deep}" opacity="0.75"/>` +
          shaded(
            60,
            [
              [0, '#fff'],
              [1, tint.base],
            ],
            (paint) => `<path d="${lozengePath(round(r * 0.36), lean)}" fill="${paint}"/>`,
          )
        : ''),
  );
}

/** Coins lying on each other, the lowest at `y`. */
export const pile = (x: number, y: number, r: number, count: number) =>
  Array.from({ length: count }, (_, i) =>
    coin(x + (i % 2 ? r * 0.05 : -r * 0.03), y - i * r * 0.27, r, { lean: 0.36, mark: i === count - 1 }),
  ).join('');

/** A round seal with a mark cut from light. */
export function seal(x: number, y: number, r: number, tint: Tint, mark: 'check' | 'cross' | 'wait'): string {
  const marks = {
    check: 'M-.4 .04L-.1 .34L.44 -.3',
    cross: 'M-.3 -.3L.3 .3M.3 -.3L-.3 .3',
    wait: 'M0 -.42V.04L.3 .22',
  };
  return place(
    x,
    y,
    0,
    `<circle r="1.16" cy=".1" fill="#000" opacity=".22"/>` +
      lit(tint, (paint) => `<circle r="1.12" fill="${paint}"/>`, 235) +
      lit(tint, (paint) => `<circle r=".94" fill="${paint}"/>`) +
      stroke(marks[mark], '#000', 0.24, 'opacity=".18" transform="translate(0 .07)"') +
      stroke(marks[mark], '#fff', 0.22),
    r,
  );
}

/** A present of width 100 about its foot. */
export function present(x: number, y: number, size: number, body: Tint, ribbon: Tint, turn = 0): string {
  const loop = 'M0 -80C-8 -104 -40 -112 -42 -94C-43 -82 -18 -78 0 -80Z';
  const inner = 'M-6 -83C-14 -96 -31 -101 -33 -93C-33 -87 -18 -83 -6 -83Z';
  const bow = (flip: number) =>
    `<g transform="scale(${flip} 1)">${lit(ribbon, (paint) => `<path d="${loop}" fill="${paint}"/>`)}<path d="${inner}" fill="${ribbon.deep}" opacity=".8"/></g>`;
  return place(
    x,
    y,
    turn,
    lit(body, (paint) => box(-42, -60, 84, 60, 7, paint)) +
      shaded(
        90,
        [
          [0, '#000', 0.28],
          [1, '#000', 0],
        ],
        (paint) => box(-42, -58, 84, 14, 0, paint),
      ) +
      lit(ribbon, (paint) => box(-9, -60, 18, 60, 0, paint)) +
      lit(body, (paint) => box(-48, -80, 96, 24, 7, paint), 70) +
      lit(ribbon, (paint) => box(-10, -80, 20, 24, 0, paint), 70) +
      box(-44, -78.5, 88, 3, 1.5, '#fff', 'opacity=".35"') +
      bow(1) +
      bow(-1) +
      lit(ribbon, (paint) => box(-8, -88, 16, 13, 5, paint)),
    size / 100,
  );
}

/** A bank card of 100 by 62 about its centre. */
export const bankCard = (x: number, y: number, size: number, tint: Tint, turn = 0) =>
  place(
    x,
    y,
    turn,
    box(-50, -28, 100, 62, 9, '#000', 'opacity=".25"') +
      lit(tint, (paint) => box(-50, -31, 100, 62, 9, paint), 40) +
      shaded(
        20,
        [
          [0, '#fff', 0.28],
          [0.5, '#fff', 0],
        ],
        (paint) => `<path d="M-41 -31H20L-28 31H-41a9 9 0 0 1-9-9V-22a9 9 0 0 1 9-9Z" fill="${paint}"/>`,
      ) +
      lit(GOLD, (paint) => box(-40, -12, 17, 13, 3, paint)) +
      box(-40, 11, 14, 4, 2, '#fff', 'opacity=".75"') +
      box(-22, 11, 14, 4, 2, '#fff', 'opacity=".75"') +
      box(-4, 11, 14, 4, 2, '#fff', 'opacity=".75"') +
      `<circle cx="30" cy="-17" r="6.5" fill="#fff" opacity=".8"/><circle cx="38" cy="-17" r="6.5" fill="#fff" opacity=".4"/>`,
    size / 100,
  );

/** A wallet of 100 by 74 about its foot; `inside` shows above its edge. */
export const wallet = (x: number, y: number, size: number, tint: Tint, inside = '', turn = 0) =>
  place(
    x,
    y,
    turn,
    box(-48, -78, 92, 60, 10, tint.deep) +
      inside +
      lit(tint, (paint) => box(-50, -64, 100, 64, 11, paint)) +
      box(-46, -62, 92, 3, 1.5, '#fff', 'opacity=".3"') +
      `<rect x="-44" y="-58" width="88" height="52" rx="7" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="1.6" stroke-dasharray="5 4"/>` +
      lit(
        tint,
        (paint) =>
          `<path d="M50 -44H28a12 12 0 0 0 0 24H50a3 3 0 0 0 3-3V-41a3 3 0 0 0-3-3Z" fill="${paint}"/>`,
        250,
      ) +
      lit(GOLD, (paint) => `<circle cx="30" cy="-32" r="5.5" fill="${paint}"/>`),
    size / 100,
  );

/** A casino chip seen from the front. */
export const chip = (x: number, y: number, r: number, tint: Tint, turn = 0) =>
  place(
    x,
    y,
    turn,
    `<circle r="1" cy=".08" fill="${tint.deep}"/>` +
      lit(tint, (paint) => `<circle r="1" fill="${paint}"/>`) +
      Array.from(
        { length: 6 },
        (_, i) =>
          `<path d="M-.16 -.98H.16L.13 -.74H-.13Z" fill="#fff" opacity=".92" transform="rotate(${i * 60})"/>`,
      ).join('') +
      `<circle r=".66" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width=".05" stroke-dasharray=".12 .1"/>` +
      shaded(
        60,
        [
          [0, tint.deep],
          [1, tint.base],
        ],
        (paint) => `<circle r=".56" fill="${paint}"/>`,
      ) +
      `<path d="${lozengePath(0.3)}" fill="#fff"/>`,
    r,
  );
