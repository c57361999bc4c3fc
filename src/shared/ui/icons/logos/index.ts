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
 * The brand's logo as a plain drawing. The wheel's hub uses the root's children: logos take no hooks and no JSX (the
 * compiler would add a hook), and keep their gradients among the children.
 */
export const drawLogo = logoOf(AppConfig.THEME);

/** The running brand's logo. */
export const Logo = (props: IconProps) => withOwnIds(drawLogo(props), useId());

const sign = LOGO_SIGNS[AppConfig.THEME as keyof typeof LOGO_SIGNS] ?? LOGO_SIGNS.orvane;

/**
 * The logo's symbol without the name. Its width follows from its height: a wider one would show parts of the name.
 */
export const LogoSign = ({ height = 28, ...props }: IconProps) => {
  const size = { width: (Number(height) * sign[2]) / sign[3], height };
  // Doesn't use the logo's own size props: one logo ignores them.
  return withOwnIds(cloneElement(drawLogo({}), { viewBox: sign.join(' '), ...size, ...props }), useId());
};
