import { cloneElement, useId } from 'react';
import { AppConfig } from '@/shared/config';
import type { IconProps } from '../draw';
import { LogoDraxa } from './draxa';
import { LogoOrvane } from './orvane';
import { LogoQuenza } from './quenza';
import { LogoRumbo88 } from './rumbo88';
import { LOGO_SIGNS } from './signs';
import { LogoTamsic } from './tamsic';
import { withOwnIds } from './withOwnIds';

export { LogoOrvane, LogoRumbo88, LogoTamsic };

function logoOf(theme: string) {
  switch (theme) {
    case 'quenza':
      return LogoQuenza;
    case 'rumbo88':
      return LogoRumbo88;
    case 'tamsic':
      return LogoTamsic;
    case 'draxa':
      return LogoDraxa;
    default:
      return LogoOrvane;
  }
}

/**
 * The running brand's logo as a plain drawing. The wheel's hub redraws the root's children: logos take no hooks and no
 * JSX (the compiler would add one), and keep their gradients among the children.
 */
export const drawLogo = logoOf(AppConfig.THEME);

/** The running brand's logo. */
export const Logo = (props: IconProps) => withOwnIds(drawLogo(props), useId());

const sign = LOGO_SIGNS[AppConfig.THEME as keyof typeof LOGO_SIGNS] ?? LOGO_SIGNS.orvane;

/** The logo's sign without the name. Its width follows from its height: a wider one would show pieces of the name. */
export const LogoSign = ({ height = 28, ...props }: IconProps) => {
  const size = { width: (Number(height) * sign[2]) / sign[3], height };
  // Not by the logo's own properties: one of them keeps its size whatever it is told.
  return withOwnIds(cloneElement(drawLogo({}), { viewBox: sign.join(' '), ...size, ...props }), useId());
};
