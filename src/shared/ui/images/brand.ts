import { AppConfig } from '@/shared/config';
import orvaneGlow from './orvane/glow.png';
import orvanePromoEmpty from './orvane/promo-empty.png';
import orvaneWheelBackground from './orvane/wheel-bg.jpg';
import quenzaGlow from './quenza/glow.png';
import quenzaPromoEmpty from './quenza/promo-empty.png';
import quenzaWheelBackground from './quenza/wheel-bg.jpg';
import rumbo88Glow from './rumbo88/glow.png';
import rumbo88PromoEmpty from './rumbo88/promo-empty.png';
import rumbo88WheelBackground from './rumbo88/wheel-bg.jpg';
import tamsicGlow from './tamsic/glow.png';
import tamsicPromoEmpty from './tamsic/promo-empty.png';
import tamsicWheelBackground from './tamsic/wheel-bg.jpg';

function picturesOf(theme: string) {
  switch (theme) {
    case 'tamsic':
      return { glow: tamsicGlow, promoEmpty: tamsicPromoEmpty, wheelBackground: tamsicWheelBackground };
    case 'rumbo88':
      return { glow: rumbo88Glow, promoEmpty: rumbo88PromoEmpty, wheelBackground: rumbo88WheelBackground };
    case 'quenza':
      return { glow: quenzaGlow, promoEmpty: quenzaPromoEmpty, wheelBackground: quenzaWheelBackground };
    default:
      return { glow: orvaneGlow, promoEmpty: orvanePromoEmpty, wheelBackground: orvaneWheelBackground };
  }
}

/** Pictures that each brand has in its own colours. */
export const { glow, promoEmpty, wheelBackground } = picturesOf(AppConfig.THEME);
