import { COLORS } from '../theme';
import { draw, fill, type IconProps } from './draw';

export {
  CasinoMenuIcon,
  CloverMenuIcon,
  FavoritesMenuIcon,
  InstantGamesMenuIcon,
  LiveCasinoMenuIcon,
  NewMenuIcon,
  PopularMenuIcon,
  RecentGamesMenuIcon,
  SlotsMenuIcon,
  TableGamesMenuItem,
} from './casinoMenu';
export {
  BasketballMenuIcon,
  BoxingMenuIcon,
  CybersportMenuIcon,
  FootballMenuIcon,
  FormulaMenuIcon,
  HockeyMenuIcon,
  LiveSportMenuIcon,
  TableTennisMenuIcon,
  TennisMenuIcon,
  VolleyballMenuIcon,
} from './sportMenu';

/** A speech bubble with three dots. */
export const SupportIcon = (props: IconProps) =>
  draw(
    props,
    20,
    20,
    fill(
      'M10 2.5a7.5 7.5 0 1 1-3.4 14.2l-3.2.8a.5.5 0 0 1-.6-.6l.8-3.1A7.5 7.5 0 0 1 10 2.5ZM5.5 10a1.1 1.1 0 1 1 2.2 0a1.1 1.1 0 1 1-2.2 0ZM8.9 10a1.1 1.1 0 1 1 2.2 0a1.1 1.1 0 1 1-2.2 0ZM12.3 10a1.1 1.1 0 1 1 2.2 0a1.1 1.1 0 1 1-2.2 0Z',
      props.color ?? COLORS.Icons.Brand,
      {
        fillRule: 'evenodd',
      },
    ),
  );

/** A gift box with a bow. */
export const PromoMenuIcon = (props: IconProps) =>
  draw(
    { ...props, fill: 'none' },
    20,
    20,
    fill(
      'M3.5 6h13a1.5 1.5 0 0 1 1.5 1.5v1.6a1.5 1.5 0 0 1-1.5 1.5h-13a1.5 1.5 0 0 1-1.5-1.5v-1.6a1.5 1.5 0 0 1 1.5-1.5ZM3.5 7a.5 .5 0 0 0-.5 .5v1.6a.5 .5 0 0 0 .5 .5h13a.5 .5 0 0 0 .5-.5v-1.6a.5 .5 0 0 0-.5-.5h-13ZM4.5 10.1v5.6a.9 .9 0 0 0 .9 .9h9.2a.9 .9 0 0 0 .9-.9v-5.6a.5 .5 0 0 1 1 0v5.6a1.9 1.9 0 0 1-1.9 1.9h-9.2a1.9 1.9 0 0 1-1.9-1.9v-5.6a.5 .5 0 0 1 1 0ZM10.5 6.5v10.6a.5 .5 0 0 1-1 0v-10.6a.5 .5 0 0 1 1 0ZM10 7h-2.8a2.3 2.3 0 1 1 2.16-3.09l1.09 2.38a.5 .5 0 0 1-.45 .71ZM9.22 6l-.77-1.69a.5 .5 0 0 1-.02-.04a1.3 1.3 0 1 0-1.23 1.73h2.02ZM10.78 6h2.02a1.3 1.3 0 1 0-1.23-1.73a.5 .5 0 0 1-.02 .04l-.77 1.69ZM10 7a.5 .5 0 0 1-.45-.71l1.09-2.38a2.3 2.3 0 1 1 2.16 3.09h-2.8Z',
      props.fill ?? COLORS.Icons.Tertiary,
    ),
  );

const BUBBLE =
  'M10 1.9a8.1 8.1 0 1 1-3.69 15.33l-3.5 .66a.6 .6 0 0 1-.7-.72l.76-3.38a8.1 8.1 0 0 1 7.13-11.89ZM10 3.1a6.9 6.9 0 0 0-5.98 10.3a.6 .6 0 0 1 .07 .43l-.61 2.71l2.81-.53a.6 .6 0 0 1 .39 .06a6.9 6.9 0 1 0 3.32-12.97Z';

/** Stand-in for the messenger's mark: a handset in a speech bubble. */
export const WhatsAppIcon = (props: IconProps) =>
  draw(
    props,
    20,
    20,
    fill(
      `${BUBBLE}M7.1 6.3c.4-.4 1-.3 1.2.2l.6 1.3c.1.3.1.6-.2.9l-.5.5c.6 1.1 1.5 2 2.6 2.6l.5-.5c.2-.3.6-.3.9-.2l1.3.6c.5.2.6.8.2 1.2-.6.7-1.4 1-2.3.8-2.6-.7-4.5-2.6-5.1-5.1-.2-.9.1-1.7.8-2.3Z`,
      '#00B147',
    ),
  );

/** Stand-in for the messenger's mark: a paper plane in a speech bubble. */
export const TelegramIcon = (props: IconProps) =>
  draw(
    props,
    20,
    20,
    fill(BUBBLE, '#2753E2'),
    fill(
      'M13.7 6.5c.4-.1.7.2.6.6l-1.5 6c-.1.4-.5.5-.8.3l-2.2-1.6-1 1c-.2.2-.5.1-.5-.2V10.8l3.3-2.8-4.2 2.4-1.7-.6c-.4-.1-.4-.6 0-.8Z',
      '#2753E2',
    ),
  );

/** The age mark 18+. */
export const AdultSignIcon = (props: IconProps) =>
  draw(
    props,
    24,
    12,
    fill(
      'M1.4 2.71l2.4-1.4a.8 .8 0 0 1 1.2 .69v8a.8 .8 0 0 1-1.6 0v-6.61l-1.2 .7a.8 .8 0 0 1-.8-1.38ZM7.4 3.9a2.7 2.7 0 0 1 5.4 0a2.7 2.7 0 0 1-5.4 0ZM9 3.9a1.1 1.1 0 0 0 2.2 0a1.1 1.1 0 0 0-2.2 0ZM7.1 8a3 3 0 0 1 6 0a3 3 0 0 1-6 0ZM8.7 8a1.4 1.4 0 0 0 2.8 0a1.4 1.4 0 0 0-2.8 0ZM16.2 5.2h5.6a.8 .8 0 0 1 0 1.6h-5.6a.8 .8 0 0 1 0-1.6ZM19.8 3.2v5.6a.8 .8 0 0 1-1.6 0v-5.6a.8 .8 0 0 1 1.6 0Z',
      '#F6F7F9',
    ),
  );

export const DocumentsIcon = (props: IconProps) =>
  draw(
    { ...props, fill: 'none' },
    20,
    20,
    fill(
      'M5.7 2h5.7a.5 .5 0 0 1 .35 .15l4.5 4.5a.5 .5 0 0 1 .15 .35v8.9a2.1 2.1 0 0 1-2.1 2.1h-8.6a2.1 2.1 0 0 1-2.1-2.1v-11.8a2.1 2.1 0 0 1 2.1-2.1ZM5.7 3a1.1 1.1 0 0 0-1.1 1.1v11.8a1.1 1.1 0 0 0 1.1 1.1h8.6a1.1 1.1 0 0 0 1.1-1.1v-8.69l-4.21-4.21h-5.49ZM11.9 2.5v3.1a.9 .9 0 0 0 .9 .9h3.1a.5 .5 0 0 1 0 1h-3.1a1.9 1.9 0 0 1-1.9-1.9v-3.1a.5 .5 0 0 1 1 0ZM7 9.8h6a.5 .5 0 0 1 0 1h-6a.5 .5 0 0 1 0-1ZM7 13h4a.5 .5 0 0 1 0 1h-4a.5 .5 0 0 1 0-1Z',
      props.fill ?? COLORS.Icons.Tertiary,
    ),
  );
