import { AppConfig } from '@/shared/config';
import type { ColorScheme } from './colorScheme';
import { orvaneColorScheme, quenzaColorScheme, rumbo88ColorScheme, tamsicColorScheme } from './schemes';

/** A brand word without a scheme of its own, Draxa's too, draws with the default brand's colours. */
export function schemeOf(theme: string): ColorScheme {
  switch (theme) {
    case 'tamsic':
      return tamsicColorScheme;
    case 'rumbo88':
      return rumbo88ColorScheme;
    case 'quenza':
      return quenzaColorScheme;
    default:
      return orvaneColorScheme;
  }
}

/** The running application's palette. Fixed per build: style sheets read it while their modules load. */
export const COLORS = schemeOf(AppConfig.THEME);
