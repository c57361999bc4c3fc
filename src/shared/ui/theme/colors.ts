import { AppConfig } from '@/shared/config';
import type { ColorScheme } from './colorScheme';
import { orvaneColorScheme } from './schemes';

/** A brand word without a scheme of its own draws with the default brand's colours. */
export function schemeOf(theme: string): ColorScheme {
  switch (theme) {
    default:
      return orvaneColorScheme;
  }
}

/** The running application's palette. Fixed per build: style sheets read it while their modules load. */
export const COLORS = schemeOf(AppConfig.THEME);
