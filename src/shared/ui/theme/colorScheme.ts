import type { orvaneColorScheme } from './schemes/orvane';

/** Tokens that only some brands have. */
type BrandExtras = {
  Brand: { Gold?: string };
  Other: Partial<
    Record<
      'DarkTurquoise' | 'BlueDark' | 'Blue' | 'Blue1' | 'DarkPurple' | 'DarkPink' | 'TagLabelHot',
      string
    >
  >;
  Gradient: {
    BonusSelectorSelected: { locations?: number[] };
    BonusSelector: { locations?: number[] };
  };
  /** Top to bottom, in place of `backgroundColor`. */
  Splash: { gradientColors?: string[] };
};

type Frozen<T> = T extends object ? { readonly [K in keyof T]: Frozen<T[K]> } : T;

/** A brand's palette: the default brand's tokens, and the few that only some brands have. */
export type ColorScheme = Frozen<typeof orvaneColorScheme & BrandExtras>;
