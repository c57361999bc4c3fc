// biome-ignore-all lint/plugin: gold is the same under every brand
import { COLORS } from '@/shared/ui';

const brand = COLORS.Buttons.Brand;

/** A pale tone of a colour, for the lit end of a gradient. */
function paleOf(hex: string): string {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
  const hue = Math.atan2(Math.sqrt(3) * (green - blue), 2 * red - green - blue) * (180 / Math.PI);
  return `hsl(${Math.round(hue + 360) % 360}, 100%, 83%)`;
}

/** The wheel's own colours. Gold is the same for every brand, the rest follows the brand. */
export const WHEEL_COLORS = {
  surface: COLORS.Background.Body,
  panel: COLORS.Background.Black,
  elevated: COLORS.Background.Card,
  border: COLORS.Gray[20],
  brand,
  brandTransparent: `${brand}00`,
  buttonGradient: [paleOf(brand), brand],
  gold: ['#E2CE94', '#D0AC52', '#B9851A'],
  goldLight: '#FDDE52',
  goldDeep: '#D59515',
  /** Background of the rim's lamps. */
  rim: COLORS.Background.Body,
  hintBackground: '#1B1A3A',
  footerFade: [COLORS.Background.BodyTransparent, COLORS.Background.Body],
  sectorFallback: '#444B55',
  sectorStroke: '#121924',
  sectorText: COLORS.White,
  hubLogo: '#000000',
  indicator: ['#D70000', '#A60909'],
  indicatorHalo: 'rgba(215, 0, 0, 0.2)',
} as const;

export const WHEEL_FONT = {
  regular: 'Roboto-Regular',
  semibold: 'Roboto-Medium',
  bold: 'Roboto-Bold',
} as const;

export const SHEET_RADIUS = 24;
export const CARD_RADIUS = 16;
