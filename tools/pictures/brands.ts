import { cloneElement, type ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import type { SvgProps } from 'react-native-svg';
import { LogoDraxa } from '../../src/shared/ui/icons/logos/draxa';
import { LogoOrvane } from '../../src/shared/ui/icons/logos/orvane';
import { LogoQuenza } from '../../src/shared/ui/icons/logos/quenza';
import { LogoRumbo88 } from '../../src/shared/ui/icons/logos/rumbo88';
import { LogoTamsic } from '../../src/shared/ui/icons/logos/tamsic';
import type { Scene } from './scenes';
import { GOLD, shaded, TEAL, type Tint, VIOLET } from './shapes';

type Brand = {
  logo: (props: SvgProps) => ReactElement<SvgProps>;
  /** Where the logo's sign lies in its drawing: x, y, width, height. */
  sign: readonly [number, number, number, number];
  /** Ground of the application icon, top to bottom. */
  ground: readonly [string, string];
  /** Colours of the brand's own pictures; a brand without them shows the default brand's. */
  tints?: readonly [main: Tint, second: Tint];
};

export const brands: Record<string, Brand> = {
  orvane: { logo: LogoOrvane, sign: [2, 2, 32, 32], ground: ['#2B2D35', '#0D0E0F'], tints: [TEAL, VIOLET] },
  tamsic: {
    logo: LogoTamsic,
    sign: [0, 4.5, 27, 25],
    ground: ['#0F3681', '#031538'],
    tints: [
      { light: '#8CCBFF', base: '#0090FF', deep: '#0A4AA0' },
      { light: '#F9A8CF', base: '#EB2383', deep: '#8E0F52' },
    ],
  },
  rumbo88: {
    logo: LogoRumbo88,
    sign: [0, 0, 36, 36],
    ground: ['#87085B', '#3E042A'],
    tints: [{ light: '#FF9AD3', base: '#D6157F', deep: '#7A0A4B' }, GOLD],
  },
  quenza: {
    logo: LogoQuenza,
    sign: [2, 0, 62, 71],
    ground: ['#35383A', '#0D0E0F'],
    tints: [
      { light: '#FFE27A', base: '#F5A21A', deep: '#B85A06' },
      { light: '#B9F27A', base: '#3FAE2A', deep: '#1B6418' },
    ],
  },
  draxa: { logo: LogoDraxa, sign: [98, 0, 57, 68], ground: ['#2B2D35', '#0D0E0F'] },
};

const ICON = 1024;

/** The sign in the middle of the icon, its longer side so large a share of the icon's. */
function signOn({ logo, sign }: Brand, share: number) {
  const [, , w, h] = sign;
  const scale = (ICON * share) / Math.max(w, h);
  const [width, height] = [w * scale, h * scale];
  const drawing = cloneElement(logo({}), { width, height, viewBox: sign.join(' ') });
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
    'splash.png': {
      width: Number(width),
      height: Number(height),
      draw: () => renderToStaticMarkup(brand.logo({})),
    },
  };
}
