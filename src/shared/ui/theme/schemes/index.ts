import type { ColorScheme } from '../colorScheme';
import { orvaneColorScheme } from './orvane';
import { quenzaColorScheme } from './quenza';
import { rumbo88ColorScheme } from './rumbo88';
import { tamsicColorScheme } from './tamsic';

export { orvaneColorScheme, quenzaColorScheme, rumbo88ColorScheme, tamsicColorScheme };

/** Brands without a palette of their own, such as Draxa, use the default brand's. */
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
