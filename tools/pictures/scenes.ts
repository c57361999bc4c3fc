import {
  bankCard,
  box,
  chip,
  coin,
  GOLD,
  GREEN,
  halo,
  lit,
  PAPER,
  pile,
  place,
  present,
  RED,
  SLATE,
  seal,
  shaded,
  shadow,
  spark,
  stroke,
  TEAL,
  type Tint,
  VIOLET,
  wallet,
} from './shapes';

/** One picture: its size in points, and its drawing in the same units. */
export type Scene = {
  width: number;
  height: number;
  draw: () => string;
  /** Nothing in it is sharp: one file serves every density. */
  blurred?: boolean;
};

const scene = (width: number, height: number, draw: () => string): Scene => ({ width, height, draw });

const circle = (r: number, fill: string, more = '') => `<circle r="${r}" fill="${fill}" ${more}/>`;
const around = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => `<g transform="rotate(${(i * 360) / count})">${draw(i)}</g>`).join(
    '',
  );

/** A slip of paper with a torn foot, 44 wide, hanging down from a point. */
const slip = (x: number, y: number, turn: number) =>
  place(
    x,
    y,
    turn,
    lit(
      PAPER,
      (paint) =>
        `<path d="M-20 0H20a4 4 0 0 1 4 4V62l-6-4-6 4-6-4-6 4-6-4-6 4-6-4-6 4V4a4 4 0 0 1 4-4Z" fill="${paint}"/>`,
    ) +
      [10, 19, 28]
        .map((row) => box(-15, row, row === 28 ? 14 : 20, 3.5, 1.75, SLATE.light, 'opacity=".55"'))
        .join('') +
      [10, 19].map((row) => box(10, row, 6, 3.5, 1.75, TEAL.base)).join(''),
  );

const half = (side: 1 | -1, content: string) => {
  const id = `half${side}`;
  return `<clipPath id="${id}"><path d="M0 -1.3L.12 -.6-.14 -.2.16 .25-.06 .6.08 1.3H${1.5 * side}V-1.3Z"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
};

const slotMachine = (reels: readonly string[]) =>
  lit(VIOLET, (paint) => box(-62, -112, 124, 112, 18, paint)) +
  box(-56, -108, 112, 4, 2, '#fff', 'opacity=".3"') +
  lit(GOLD, (paint) => box(-46, -132, 92, 30, 12, paint)) +
  [-28, -14, 0, 14, 28]
    .map((x, i) => `<circle cx="${x}" cy="-117" r="4" fill="${i % 2 ? '#fff' : RED.base}"/>`)
    .join('') +
  box(-51, -94, 102, 52, 9, VIOLET.deep) +
  reels
    .map(
      (symbol, i) =>
        shaded(
          90,
          [
            [0, '#B4BACB'],
            [0.3, '#fff'],
            [0.7, '#fff'],
            [1, '#B4BACB'],
          ],
          (paint) => box(-46 + i * 32, -89, 28, 42, 4, paint),
        ) + place(-32 + i * 32, -68, 0, symbol),
    )
    .join('') +
  lit(TEAL, (paint) => box(-24, -32, 48, 12, 6, paint)) +
  box(-70, -10, 140, 12, 6, VIOLET.deep) +
  lit(SLATE, (paint) => box(64, -74, 7, 42, 3.5, paint)) +
  `<g transform="translate(67.5 -80)">${lit(RED, (paint) => circle(9, paint))}</g>`;

const gear = (r: number, teeth: number, tint: Tint) =>
  lit(
    tint,
    (paint) =>
      `<g fill="${paint}">${circle(r * 0.8, paint)}</g>` +
      around(teeth, () => box(-r * 0.13, -r, r * 0.26, r * 0.4, r * 0.06, tint.base)) +
      circle(r * 0.8, paint) +
      circle(r * 0.36, '#000', 'opacity=".35"') +
      `<circle r="${r * 0.56}" fill="none" stroke="#fff" stroke-opacity=".3" stroke-width="${r * 0.05}"/>`,
  );

const barrier = (tint: Tint) =>
  lit(SLATE, (paint) => box(-52, -26, 7, 40, 3, paint) + box(45, -26, 7, 40, 3, paint)) +
  lit(PAPER, (paint) => box(-70, -48, 140, 28, 7, paint)) +
  `<clipPath id="board"><rect x="-70" y="-48" width="140" height="28" rx="7"/></clipPath><g clip-path="url(#board)">` +
  lit(tint, (paint) =>
    [-78, -42, -6, 30, 66].map((x) => `<path d="M${x} -20h18l16-28h-18Z" fill="${paint}"/>`).join(''),
  ) +
  '</g>';

const clover = (tint: Tint) =>
  stroke('M0 0Q30 22 36 76', tint.deep, 7) +
  around(
    4,
    () =>
      lit(
        tint,
        (paint) =>
          `<path d="M0 -3C-8 -20 -40 -26 -33 -50C-27 -66 -8 -64 0 -50C8 -64 27 -66 33 -50C40 -26 8 -20 0 -3Z" fill="${paint}"/>`,
      ) + stroke('M0 -12V-36', '#fff', 2.5, 'opacity=".35"'),
  );

/** Long beams from a point, for a win. */
const beams = (length: number, colour: string, opacity: number) =>
  around(14, () =>
    shaded(
      270,
      [
        [0, colour, opacity],
        [1, colour, 0],
      ],
      (paint) => `<path d="M0 0L${-length * 0.1} ${-length}H${length * 0.1}Z" fill="${paint}"/>`,
    ),
  );

/** Pictures of the default brand that every brand shows, so in colours that stand on each brand's ground. */
const shared: Record<string, Scene> = {
  'orvane/withdrawals-empty.png': scene(
    220,
    180,
    () =>
      halo(110, 100, 106, 80, TEAL.base, 0.22) +
      shadow(110, 156, 84) +
      wallet(106, 154, 116, TEAL, slip(-8, -104, -6)) +
      coin(178, 136, 18, { turn: 14, lean: 0.94 }) +
      spark(40, 56, 9, GOLD.base) +
      spark(178, 62, 7, '#fff', 0.8) +
      spark(30, 108, 5, TEAL.light),
  ),
  'orvane/empty-payment-method.png': scene(
    220,
    180,
    () =>
      halo(110, 92, 106, 80, VIOLET.base, 0.3) +
      shadow(110, 158, 80) +
      bankCard(120, 74, 124, SLATE, 10) +
      bankCard(104, 100, 132, VIOLET, -8) +
      seal(166, 128, 24, GOLD, 'wait') +
      spark(36, 48, 8, GOLD.base) +
      spark(194, 40, 6, '#fff', 0.8),
  ),
  'orvane/deposit-success.png': scene(
    220,
    180,
    () =>
      halo(110, 92, 106, 82, GREEN.base, 0.28) +
      shadow(110, 158, 90) +
      wallet(104, 152, 112, TEAL, coin(-18, -82, 19, { turn: -12 }) + coin(16, -86, 19, { turn: 14 })) +
      pile(184, 148, 20, 4) +
      seal(62, 130, 25, GREEN, 'check') +
      spark(36, 60, 9, GOLD.base) +
      spark(176, 54, 8, '#fff', 0.85) +
      spark(150, 26, 5, GOLD.light),
  ),
  'orvane/deposit-error.png': scene(
    220,
    180,
    () =>
      halo(110, 92, 106, 82, RED.base, 0.25) +
      shadow(110, 156, 84) +
      bankCard(108, 92, 146, VIOLET, -8) +
      seal(164, 126, 26, RED, 'cross') +
      coin(44, 142, 17, { turn: -16 }) +
      spark(184, 46, 7, '#fff', 0.8) +
      spark(38, 44, 6, RED.light),
  ),
  'orvane/errors/warning.png': scene(
    240,
    200,
    () =>
      halo(120, 104, 116, 92, GOLD.base, 0.24) +
      shadow(120, 176, 92) +
      place(
        120,
        166,
        0,
        lit(
          GOLD,
          (paint) =>
            `<path d="M0 -120L68 -8H-68Z" fill="${paint}" stroke="${paint}" stroke-width="26" stroke-linejoin="round"/>`,
        ) +
          stroke('M-4 -124L-72 -12', '#fff', 4, 'opacity=".5"') +
          box(-8, -92, 16, 52, 8, '#3A2205') +
          `<circle cy="-20" r="9.5" fill="#3A2205"/>`,
      ) +
      chip(202, 158, 20, VIOLET, 12) +
      chip(40, 162, 16, TEAL, -20) +
      spark(190, 50, 8, '#fff', 0.85) +
      spark(46, 66, 6, GOLD.light),
  ),
  'orvane/errors/error.png': scene(
    240,
    200,
    () =>
      halo(120, 100, 116, 92, RED.base, 0.26) +
      shadow(120, 178, 90) +
      place(106, 100, -9, half(-1, chip(0, 0, 1, RED, 0)), 66) +
      place(136, 104, 10, half(1, chip(0, 0, 1, RED, 0)), 66) +
      spark(118, 26, 8, '#fff', 0.9) +
      spark(204, 60, 6, GOLD.base) +
      spark(36, 62, 6, RED.light) +
      coin(208, 162, 15, { turn: 14 }),
  ),
  'orvane/errors/errorCasino.png': scene(
    240,
    200,
    () =>
      halo(120, 100, 116, 92, VIOLET.base, 0.34) +
      shadow(120, 182, 100) +
      place(
        116,
        178,
        0,
        slotMachine([
          stroke('M-6 -6L6 6M6 -6L-6 6', RED.base, 4.5),
          `${stroke('M0 -10V2', VIOLET.base, 5)}<circle cy="10" r="3" fill="${VIOLET.base}"/>`,
          stroke('M-6 -6L6 6M6 -6L-6 6', RED.base, 4.5),
        ]),
        1.1,
      ) +
      coin(30, 170, 15, { turn: -18 }) +
      spark(28, 66, 8, GOLD.base) +
      spark(212, 48, 7, '#fff', 0.8),
  ),
  'orvane/gift.png': scene(100, 100, () => shadow(50, 92, 42) + present(50, 92, 84, TEAL, GOLD)),
  'common/present-coins.png': scene(
    100,
    100,
    () =>
      shadow(50, 92, 46) +
      present(46, 88, 70, VIOLET, GOLD) +
      pile(80, 88, 14, 3) +
      coin(17, 82, 12, { turn: -16 }) +
      spark(84, 26, 7, GOLD.base) +
      spark(9, 22, 4.5, '#fff', 0.9),
  ),
  'common/registration-banner-fallback.png': scene(
    46,
    46,
    () => shadow(23, 43, 20) + present(23, 43, 36, VIOLET, GOLD),
  ),
  'common/balance-empty.png': scene(
    140,
    94,
    () =>
      halo(70, 50, 66, 44, TEAL.base, 0.2) +
      shadow(66, 86, 52) +
      wallet(62, 84, 74, SLATE, `<ellipse cx="-2" cy="-74" rx="36" ry="6" fill="#000" opacity=".35"/>`) +
      stroke('M100 40Q112 44 113 58', '#fff', 1.6, 'stroke-dasharray="1 5" opacity=".6"') +
      coin(116, 74, 13, { turn: 18 }) +
      spark(20, 26, 5, GOLD.base) +
      spark(112, 22, 4, '#fff', 0.8),
  ),
  /** For games of any brand, cropped to the shape of the tile: the mark stays in the middle. */
  'common/fallback.png': scene(
    200,
    200,
    () =>
      shaded(
        60,
        [
          [0, '#3B3E4B'],
          [1, '#1C1D24'],
        ],
        (paint) => `<path d="M0 0H200V200H0Z" fill="${paint}"/>`,
      ) +
      Array.from(
        { length: 36 },
        (_, i) =>
          `<path d="M${(i % 6) * 40} ${Math.floor(i / 6) * 40 - 9}l9 9-9 9-9-9Z" fill="#fff" opacity=".035"/>`,
      ).join('') +
      halo(100, 100, 90, 90, '#8E93A3', 0.28) +
      chip(100, 100, 36, SLATE, 15),
  ),
  /** A licence seal: a shield with a tick. */
  'common/indiaLicenseIcon.png': scene(43, 43, () =>
    place(
      21.5,
      21.5,
      0,
      lit(SLATE, (paint) => circle(20, paint)) +
        `<circle r="17.5" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width=".8" stroke-dasharray="1.5 1.5"/>` +
        lit(
          PAPER,
          (paint) =>
            `<path d="M0 -12.5L10 -9V0C10 6.5 5.5 10.5 0 13C-5.5 10.5 -10 6.5 -10 0V-9Z" fill="${paint}"/>`,
        ) +
        stroke('M-4.5 .5L-1.2 3.8L5 -3.6', GREEN.base, 2.6),
    ),
  ),
  'common/draxa-maintenance.png': scene(
    246,
    216,
    () =>
      halo(123, 108, 120, 104, VIOLET.base, 0.42) +
      shadow(123, 196, 104) +
      place(92, 92, 8, gear(62, 10, VIOLET)) +
      place(170, 74, 0, gear(40, 8, TEAL)) +
      place(123, 182, 0, barrier(TEAL), 1.25) +
      coin(216, 182, 16, { turn: 14 }) +
      spark(28, 44, 9, TEAL.light) +
      spark(222, 36, 7, '#fff', 0.85) +
      spark(126, 18, 5, VIOLET.light),
  ),
};

const ring = (r: number, colour: string, width: number, more = '') =>
  `<circle r="${r}" fill="none" stroke="${colour}" stroke-width="${width}" ${more}/>`;

/** Light falls on the rim from two sides. */
const RIM_GOLD = [
  [0, '#FFF3C4'],
  [0.22, '#E6AE3A'],
  [0.42, '#FFE79A'],
  [0.6, '#C98A1B'],
  [0.82, '#FFD970'],
  [1, '#8A5208'],
] as const;

/** The wheel's own pictures, gold under every brand. */
const wheel: Record<string, Scene> = {
  /**
   * Frames a disc of 0.88 of its side: two gold rings and the lamps between them. The band that they stand on is left
   * out, the application lays the brand's colour beneath it.
   */
  'wheel/wheel-rim.png': scene(360, 360, () =>
    place(
      180,
      180,
      0,
      [
        [176.4, 6.4],
        [159.4, 5],
      ]
        .map(([r = 0, width = 0]) =>
          shaded(60, RIM_GOLD, (paint) => ring(r, paint, width)).concat(
            ring(r + width / 2 - 0.5, '#fff', 0.7, 'stroke-opacity=".55"'),
            ring(r - width / 2 + 0.4, '#4A2A04', 0.8, 'stroke-opacity=".7"'),
          ),
        )
        .join('') +
        // The band lies deeper than the rings.
        ring(171.4, '#000', 3.6, 'stroke-opacity=".35"') +
        ring(162.9, '#fff', 1.4, 'stroke-opacity=".1"') +
        around(
          24,
          (i) =>
            halo(0, -167.6, 11, 11, i % 2 ? '#fff' : GOLD.base, 0.9) +
            `<circle cy="-167.6" r="3.7" fill="${i % 2 ? '#fff' : '#FFE9A0'}"/>` +
            `<circle cx="-1" cy="-168.8" r="1.3" fill="#fff"/>`,
        ),
    ),
  ),
  /** The ring round the hub; its shadow falls below it. */
  'wheel/wheel-hub.png': scene(
    106,
    115,
    () =>
      halo(53, 64, 52, 50, '#000', 0.9) +
      place(
        53,
        48.5,
        0,
        shaded(
          60,
          [
            [0, GOLD.light],
            [0.4, '#E0A32C'],
            [0.6, '#FFE08A'],
            [1, '#8A5208'],
          ],
          (paint) => circle(48, paint),
        ) + circle(43.5, '#2A1604'),
      ),
  ),
  'wheel/wheel-hub-emblem.png': scene(86, 86, () =>
    place(
      43,
      43,
      0,
      shaded(
        235,
        [
          [0, GOLD.light],
          [0.5, '#E8B23C'],
          [1, '#8A5208'],
        ],
        (paint) => circle(42, paint),
      ) +
        shaded(
          60,
          [
            [0, '#FFF8DC'],
            [0.5, '#FFD964'],
            [1, '#E3A026'],
          ],
          (paint) => circle(38.5, paint),
        ) +
        `<circle r="35" fill="none" stroke="#B9851A" stroke-opacity=".6" stroke-width=".8" stroke-dasharray="1 2.5"/>`,
    ),
  ),
  'wheel/win.webp': scene(
    288,
    204,
    () =>
      place(144, 104, 0, beams(102, GOLD.light, 0.5)) +
      halo(144, 112, 140, 100, GOLD.base, 0.45) +
      shadow(144, 190, 100) +
      present(144, 188, 128, TEAL, GOLD) +
      pile(64, 180, 23, 4) +
      pile(226, 182, 23, 3) +
      coin(52, 74, 18, { turn: -22 }) +
      coin(236, 66, 20, { turn: 20 }) +
      coin(206, 26, 12, { turn: 8 }) +
      spark(92, 34, 9, '#fff') +
      spark(262, 116, 7, GOLD.light) +
      spark(24, 122, 7, GOLD.light),
  ),
  'wheel/no-prize.webp': scene(
    288,
    204,
    () =>
      halo(144, 104, 140, 98, GREEN.base, 0.26) +
      shadow(150, 190, 70) +
      place(140, 98, -12, clover(GREEN), 1.2) +
      chip(226, 160, 22, SLATE, 14) +
      chip(58, 164, 17, SLATE, -18) +
      spark(66, 54, 8, '#fff', 0.8) +
      spark(222, 46, 9, GOLD.base) +
      spark(248, 104, 5, GREEN.light),
  ),
  'wheel/coin-upper.webp': scene(89, 98, () => coin(44, 48, 42, { turn: 24, lean: 0.97 })),
  'wheel/coin-right.webp': scene(66, 68, () => coin(33, 33, 30, { turn: -28, lean: 0.86 })),
  'wheel/coin-lower.webp': scene(108, 106.3, () => coin(54, 51, 50, { turn: -18, lean: 0.93 })),
  'wheel/coin-bottom.webp': scene(70.5, 67.5, () => coin(35, 32, 32, { turn: 32, lean: 0.88 })),
};

/** The ground behind the wheel: its colours from top to bottom, and that of the light. */
export type Stage = readonly [top: string, middle: string, foot: string, light: string];

/** Pictures that each brand has in its own colours. */
export const brandScenes = (
  accent: string,
  [main, second]: readonly [Tint, Tint],
  [top, middle, foot, light]: Stage,
): Record<string, Scene> => ({
  /** Beams that come from behind the disc. */
  'wheel-bg.jpg': {
    ...scene(
      560,
      1000,
      () =>
        shaded(
          90,
          [
            [0, top],
            [0.55, middle],
            [1, foot],
          ],
          (paint) => `<path d="M0 0H560V1000H0Z" fill="${paint}"/>`,
        ) +
        place(280, 480, 0, beams(800, light, 0.2)) +
        halo(280, 480, 460, 460, light, 0.42) +
        [
          [58, 128, 10],
          [488, 186, 13],
          [100, 742, 11],
          [474, 800, 9],
          [430, 914, 6],
        ]
          .map(([x = 0, y = 0, s = 0]) => spark(x, y, s, GOLD.light, 0.4))
          .join(''),
    ),
    blurred: true,
  },
  /** Lies along the bottom of a card. */
  'glow.png': { ...scene(343, 120, () => halo(171.5, 130, 230, 120, accent, 0.5)), blurred: true },
  'promo-empty.png': scene(
    284,
    265,
    () =>
      halo(142, 140, 140, 124, main.base, 0.3) +
      `<g fill="none" stroke="${main.light}" stroke-opacity=".35" stroke-width="1.5" stroke-dasharray="2 7" stroke-linecap="round"><ellipse cx="142" cy="140" rx="128" ry="104"/></g>` +
      shadow(142, 232, 100) +
      present(142, 228, 168, main, second) +
      coin(40, 92, 21, { turn: -20 }) +
      coin(250, 118, 24, { turn: 18 }) +
      coin(216, 36, 15, { turn: 10 }) +
      pile(236, 224, 19, 3) +
      chip(48, 210, 22, second, 14) +
      spark(86, 34, 11, '#fff', 0.9) +
      spark(262, 66, 7, main.light) +
      spark(18, 150, 7, main.light),
  ),
});

export const scenes: Record<string, Scene> = { ...shared, ...wheel };
