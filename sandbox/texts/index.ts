import { BRAND_NAMES, type Context } from '../context';
import type { Language } from '../markets';
import { en, type Say, type Texts } from './en';

const LANGUAGES: Record<Language, (say: Say) => Texts> = { en, es: en, pl: en, sr: en };

/** The casino's own texts, in the language of its country. */
export function textsOf({ brand, market }: Pick<Context, 'brand' | 'market'>): Texts {
  const format = new Intl.NumberFormat(market.locale, {
    style: 'currency',
    currency: market.currency,
    maximumFractionDigits: 0,
  });
  return LANGUAGES[market.language]({
    brand: BRAND_NAMES[brand],
    money: (units) => format.format(units * market.unit),
  });
}
