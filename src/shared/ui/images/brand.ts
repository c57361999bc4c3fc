import { AppConfig } from '@/shared/config';
import orvaneGlow from './orvane/glow.png';
import orvanePromoEmpty from './orvane/promo-empty.png';
import quenzaGlow from './quenza/glow.png';
import quenzaPromoEmpty from './quenza/promo-empty.png';
import rumbo88Glow from './rumbo88/glow.png';
import rumbo88PromoEmpty from './rumbo88/promo-empty.png';
import tamsicGlow from './tamsic/glow.png';
import tamsicPromoEmpty from './tamsic/promo-empty.png';

function picturesOf(theme: string) {
  switch (theme) {
    case 'tamsic':
      return { glow: tamsicGlow, promoEmpty: tamsicPromoEmpty };
    case 'rumbo88':
      return { glow: rumbo88Glow, promoEmpty: rumbo88PromoEmpty };
    case 'quenza':
      return { glow: quenzaGlow, promoEmpty: quenzaPromoEmpty };
    default:
      return { glow: orvaneGlow, promoEmpty: orvanePromoEmpty };
  }
}

/** Pictures that each brand has in its own colours. */
export const { glow, promoEmpty } = picturesOf(AppConfig.THEME);
