import { BRAND_NAMES, type Context } from '../context';
import { formatUnits, type Language } from '../markets';
import { en, type Say, type Texts } from './en';
import { es } from './es';
import { pl } from './pl';
import { ru } from './ru';
import { sr } from './sr';

const LANGUAGES: Record<Language, (say: Say) => Texts> = { en, es, pl, ru, sr };

/** The casino's own texts, in the language of its country. */
export const textsOf = ({ brand, market }: Pick<Context, 'brand' | 'market'>): Texts =>
  LANGUAGES[market.language]({
    brand: BRAND_NAMES[brand],
    money: (units) => formatUnits(market, units),
  });
