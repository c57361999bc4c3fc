import { cloneElement, createElement, type ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import type { SvgProps } from 'react-native-svg';
import { LogoDraxa } from '../../src/shared/ui/icons/logos/draxa';
import { LogoOrvane } from '../../src/shared/ui/icons/logos/orvane';
import { LogoQuenza } from '../../src/shared/ui/icons/logos/quenza';
import { LogoRumbo88 } from '../../src/shared/ui/icons/logos/rumbo88';
import { LOGO_SIGNS } from '../../src/shared/ui/icons/logos/signs';
import { LogoTamsic } from '../../src/shared/ui/icons/logos/tamsic';
import type { Scene, Stage } from './scenes';
import { GOLD, shaded, TEAL, type Tint, VIOLET } from './shapes';

type Brand = {
  logo: (props: SvgProps) => ReactElement<SvgProps>;
  sign: (typeof LOGO_SIGNS)[keyof typeof LOGO_SIGNS];
  /** The sign in one colour, as path data, where its mere silhouette would tell nothing. */
  stencil?: string;
  /** Ground of the application icon, top to bottom. */
  ground: readonly [string, string];
  /** Colours of the brand's own pictures; a brand without them shows the default brand's. */
  tints?: readonly [main: Tint, second: Tint];
  stage?: Stage;
};

export const brands: Record<string, Brand> = {
  orvane: {
    logo: LogoOrvane,
    sign: LOGO_SIGNS.orvane,
    ground: ['#2B2D35', '#0D0E0F'],
    tints: [TEAL, VIOLET],
    stage: ['#2E1C55', '#191333', '#0D0D16', '#8F6BE0'],
  },
  tamsic: {
    logo: LogoTamsic,
    sign: LOGO_SIGNS.tamsic,
    stencil:
      'M2.59 10.81L6.8 9.36L6.8 23.8C6.8 25.05 7.43 26.15 8.4 26.79L8.12 26.89C7.52 27.1 6.86 27.06 6.29 26.78C5.71 26.5 5.28 26 5.07 25.4L1.1 13.86C.89 13.26 .93 12.6 1.21 12.03C1.49 11.45 1.99 11.02 2.59 10.81ZM24.21 10.81C24.81 11.02 25.31 11.45 25.59 12.03C25.87 12.6 25.91 13.26 25.7 13.86L21.73 25.4C21.52 26 21.09 26.5 20.51 26.78C19.94 27.06 19.28 27.1 18.68 26.89L18.4 26.79C19.37 26.15 20 25.05 20 23.8L20 9.36ZM10.4 6.4L16.4 6.4C17.73 6.4 18.8 7.47 18.8 8.8L18.8 23.8C18.8 25.13 17.73 26.2 16.4 26.2L10.4 26.2C9.07 26.2 8 25.13 8 23.8L8 8.8C8 7.47 9.07 6.4 10.4 6.4ZM16.95 16.45C17.22 15.52 16.83 14.52 16 14.02C15.17 13.52 14.1 13.63 13.4 14.3C12.7 13.63 11.63 13.52 10.8 14.02C9.97 14.52 9.58 15.52 9.85 16.45L13.4 19.97Z',
    ground: ['#0F3681', '#031538'],
    tints: [
      { light: '#8CCBFF', base: '#0090FF', deep: '#0A4AA0' },
      { light: '#F9A8CF', base: '#EB2383', deep: '#8E0F52' },
    ],
    stage: ['#0C4099', '#072763', '#031538', '#4FA8FF'],
  },
  rumbo88: {
    logo: LogoRumbo88,
    sign: LOGO_SIGNS.rumbo88,
    ground: ['#87085B', '#3E042A'],
    tints: [{ light: '#FF9AD3', base: '#D6157F', deep: '#7A0A4B' }, GOLD],
    stage: ['#7D0A54', '#520538', '#2C062B', '#FF6FBE'],
  },
  quenza: {
    logo: LogoQuenza,
    sign: LOGO_SIGNS.quenza,
    ground: ['#35383A', '#0D0E0F'],
    tints: [
      { light: '#FFE27A', base: '#F5A21A', deep: '#B85A06' },
      { light: '#B9F27A', base: '#3FAE2A', deep: '#1B6418' },
    ],
    stage: ['#50300B', '#291A0A', '#0D0E0F', '#FFAE3D'],
  },
  draxa: { logo: LogoDraxa, sign: LOGO_SIGNS.draxa, ground: ['#2B2D35', '#0D0E0F'] },
};

const ICON = 1024;

/** The sign in the middle of the icon, its longer side so large a share of the icon's. */
function signOn({ logo, sign }: Brand, share: number, stencil?: string) {
  const [, , w, h] = sign;
  const scale = (ICON * share) / Math.max(w, h);
  const [width, height] = [w * scale, h * scale];
  const root = cloneElement(logo({}), { width, height, viewBox: sign.join(' ') });
  const drawing = stencil
    ? cloneElement(root, {}, createElement('path', { d: stencil, fill: '#fff' }))
    : root;
  return `<g transform="translate(${(ICON - width) / 2} ${(ICON - height) / 2})">${renderToStaticMarkup(drawing)}</g>`;
}

const ground = ({ ground: [top, foot] }: Brand) =>
  shaded(
    90,
    [
      [0, top],
      [1, foot],
    ],
    (paint) => `<path d="M0 0H${ICON}V${ICON}H0Z" fill="${paint}"/>`,
  );

const square = (draw: () => string): Scene => ({ width: ICON, height: ICON, draw });

/** The logo as the sandbox sends it for the header. */
export const logoMarkup = ({ logo }: Brand): string =>
  renderToStaticMarkup(cloneElement(logo({}), { xmlns: 'http://www.w3.org/2000/svg' } as SvgProps));

/** What the phone shows before the application runs. */
export function launcherScenes(brand: Brand): Record<string, Scene> {
  const { width, height } = brand.logo({}).props;
  return {
    'icon.png': square(() => ground(brand) + signOn(brand, 0.62)),
    'background.png': square(() => ground(brand)),
    /** Android cuts any shape from the middle two thirds. */
    'foreground.png': square(() => signOn(brand, 0.42)),
    /** Android paints it in the colours of the player's wallpaper. */
    'monochrome.png': square(() => signOn(brand, 0.42, brand.stencil)),
    'splash.png': {
      width: Number(width),
      height: Number(height),
      draw: () => renderToStaticMarkup(brand.logo({})),
    },
  };
}
