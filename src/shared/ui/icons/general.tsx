import { COLORS } from '../theme';
import { draw, fill, type IconProps, line } from './draw';

export const BankAccountIcon = (props: IconProps) => {
  const tint = props.color ?? COLORS.Icons.Brand;
  return draw(
    { viewBox: '0 0 33 33', ...props },
    32,
    32,
    fill(
      'M7 6.3h19a4.2 4.2 0 0 1 4.2 4.2v12a4.2 4.2 0 0 1-4.2 4.2h-19a4.2 4.2 0 0 1-4.2-4.2v-12a4.2 4.2 0 0 1 4.2-4.2ZM7 7.7a2.8 2.8 0 0 0-2.8 2.8v12a2.8 2.8 0 0 0 2.8 2.8h19a2.8 2.8 0 0 0 2.8-2.8v-12a2.8 2.8 0 0 0-2.8-2.8h-19Z',
      tint,
      { stroke: tint, strokeWidth: 0.2 },
    ),
    fill(
      'M3.5 11.5h26v3.6h-26ZM7.5 20.3h6a.7 .7 0 0 1 0 1.4h-6a.7 .7 0 0 1 0-1.4ZM23.5 20.3h2a.7 .7 0 0 1 0 1.4h-2a.7 .7 0 0 1 0-1.4Z',
      tint,
    ),
  );
};

/** A house with a door, in the caller's `fill`. */
export const HomeTabIcon = (props: IconProps) =>
  draw(
    props,
    28,
    28,
    fill(
      'M12.46 4.87a2.4 2.4 0 0 1 3.08 0l7.61 6.44a2.4 2.4 0 0 1 .85 1.83v7.66a3.2 3.2 0 0 1-3.2 3.2h-13.6a3.2 3.2 0 0 1-3.2-3.2v-7.66a2.4 2.4 0 0 1 .86-1.83l7.59-6.44ZM13.49 6.09l-7.6 6.44a.8 .8 0 0 0-.29 .61v7.66a1.6 1.6 0 0 0 1.6 1.6h13.6a1.6 1.6 0 0 0 1.6-1.6v-7.66a.8 .8 0 0 0-.28-.61l-7.61-6.44a.8 .8 0 0 0-1.03 0ZM10.2 23v-5.4a2.4 2.4 0 0 1 2.4-2.4h2.8a2.4 2.4 0 0 1 2.4 2.4v5.4a.8 .8 0 0 1-1.6 0v-5.4a.8 .8 0 0 0-.8-.8h-2.8a.8 .8 0 0 0-.8 .8v5.4a.8 .8 0 0 1-1.6 0Z',
    ),
  );

/** A pitch with its centre circle and goal areas, in the caller's `fill`. */
export const SportTabIcon = (props: IconProps) =>
  draw(
    { viewBox: '0 0 29 28', ...props },
    28,
    28,
    fill(
      'M5.9 5.2h17.2a3.2 3.2 0 0 1 3.2 3.2v11.2a3.2 3.2 0 0 1-3.2 3.2h-17.2a3.2 3.2 0 0 1-3.2-3.2v-11.2a3.2 3.2 0 0 1 3.2-3.2ZM5.9 6.8a1.6 1.6 0 0 0-1.6 1.6v11.2a1.6 1.6 0 0 0 1.6 1.6h17.2a1.6 1.6 0 0 0 1.6-1.6v-11.2a1.6 1.6 0 0 0-1.6-1.6h-17.2ZM15.3 6v16a.8 .8 0 0 1-1.6 0v-16a.8 .8 0 0 1 1.6 0ZM10.8 14a3.7 3.7 0 0 1 7.4 0a3.7 3.7 0 0 1-7.4 0ZM12.4 14a2.1 2.1 0 0 0 4.2 0a2.1 2.1 0 0 0-4.2 0ZM3.5 10.2h3a.8 .8 0 0 1 .8 .8v6a.8 .8 0 0 1-.8 .8h-3a.8 .8 0 0 1 0-1.6h2.2v-4.4h-2.2a.8 .8 0 0 1 0-1.6ZM25.5 11.8h-2.2v4.4h2.2a.8 .8 0 0 1 0 1.6h-3a.8 .8 0 0 1-.8-.8v-6a.8 .8 0 0 1 .8-.8h3a.8 .8 0 0 1 0 1.6Z',
    ),
  );

/** A roulette wheel. */
export const GamesTabIcon = (props: IconProps) =>
  draw(
    props,
    28,
    28,
    fill(
      'M3 14a11 11 0 0 1 22 0a11 11 0 0 1-22 0ZM4.6 14a9.4 9.4 0 0 0 18.8 0a9.4 9.4 0 0 0-18.8 0ZM7.2 14a6.8 6.8 0 0 1 13.6 0a6.8 6.8 0 0 1-13.6 0ZM8.8 14a5.2 5.2 0 0 0 10.4 0a5.2 5.2 0 0 0-10.4 0ZM15.65 8.19l1.6-3.88a.7 .7 0 0 1 1.3 .54l-1.6 3.88a.7 .7 0 0 1-1.3-.54ZM19.27 11.05l3.88-1.6a.7 .7 0 0 1 .54 1.3l-3.88 1.6a.7 .7 0 0 1-.54-1.3ZM19.81 15.65l3.88 1.6a.7 .7 0 0 1-.54 1.3l-3.88-1.6a.7 .7 0 0 1 .54-1.3ZM16.95 19.27l1.6 3.88a.7 .7 0 0 1-1.3 .54l-1.6-3.88a.7 .7 0 0 1 1.3-.54ZM12.35 19.81l-1.6 3.88a.7 .7 0 0 1-1.3-.54l1.6-3.88a.7 .7 0 0 1 1.3 .54ZM8.73 16.95l-3.88 1.6a.7 .7 0 0 1-.54-1.3l3.88-1.6a.7 .7 0 0 1 .54 1.3ZM8.19 12.35l-3.88-1.6a.7 .7 0 0 1 .54-1.3l3.88 1.6a.7 .7 0 0 1-.54 1.3ZM11.05 8.73l-1.6-3.88a.7 .7 0 0 1 1.3-.54l1.6 3.88a.7 .7 0 0 1-1.3 .54ZM13.72 11.48A.4 .4 0 0 1 14.28 11.48L16.52 13.72A.4 .4 0 0 1 16.52 14.28L14.28 16.52A.4 .4 0 0 1 13.72 16.52L11.48 14.28A.4 .4 0 0 1 11.48 13.72Z',
      props.fill,
    ),
  );

/** A gift box with a bow, in the caller's `fill`. It ignores the box's size. */
export const PromoTabIcon = (props: IconProps) =>
  draw(
    { viewBox: undefined, ...props },
    28,
    28,
    fill(
      'M5.4 8.6h17.2a2.2 2.2 0 0 1 2.2 2.2v2a2.2 2.2 0 0 1-2.2 2.2h-17.2a2.2 2.2 0 0 1-2.2-2.2v-2a2.2 2.2 0 0 1 2.2-2.2ZM5.4 10.2a.6 .6 0 0 0-.6 .6v2a.6 .6 0 0 0 .6 .6h17.2a.6 .6 0 0 0 .6-.6v-2a.6 .6 0 0 0-.6-.6h-17.2ZM6.8 14.2v7.4a1 1 0 0 0 1 1h12.4a1 1 0 0 0 1-1v-7.4a.8 .8 0 0 1 1.6 0v7.4a2.6 2.6 0 0 1-2.6 2.6h-12.4a2.6 2.6 0 0 1-2.6-2.6v-7.4a.8 .8 0 0 1 1.6 0ZM14.8 9.4v14a.8 .8 0 0 1-1.6 0v-14a.8 .8 0 0 1 1.6 0ZM14 10.2h-3.8a3.3 3.3 0 1 1 3.09-4.45l1.44 3.33a.8 .8 0 0 1-.73 1.12ZM12.78 8.6l-.96-2.23a.8 .8 0 0 1-.02-.05a1.7 1.7 0 1 0-1.6 2.28h2.58ZM15.22 8.6h2.58a1.7 1.7 0 1 0-1.6-2.28a.8 .8 0 0 1-.02 .05l-.96 2.23ZM14 10.2a.8 .8 0 0 1-.73-1.12l1.44-3.33a3.3 3.3 0 1 1 3.09 4.45h-3.8Z',
    ),
  );

/** Three lines in the caller's `stroke`. They ignore the box's size. */
export const MenuTabIcon = (props: IconProps) =>
  draw(
    { viewBox: undefined, ...props },
    28,
    28,
    line('M5 8h18M9 14h14M13 20h10', undefined, 1.6, { strokeLinecap: 'square' }),
  );

export const ClockIcon = (props: IconProps) =>
  draw(
    props,
    16,
    16,
    fill(
      'M1.5 8a6.5 6.5 0 0 1 13 0a6.5 6.5 0 0 1-13 0ZM2.7 8a5.3 5.3 0 0 0 10.6 0a5.3 5.3 0 0 0-10.6 0ZM8.6 4.8v3.07l1.92 1.22a.6 .6 0 0 1-.64 1.02l-2.2-1.4a.6 .6 0 0 1-.28-.51v-3.4a.6 .6 0 0 1 1.2 0Z',
      props.color ?? COLORS.Icons.Tertiary,
    ),
  );

export const CoinsIcon = (props: IconProps) =>
  draw(
    props,
    24,
    24,
    fill(
      'M2.6 9.2a6.6 6.6 0 0 1 13.2 0a6.6 6.6 0 0 1-13.2 0ZM4 9.2a5.2 5.2 0 0 0 10.4 0a5.2 5.2 0 0 0-10.4 0ZM17.9 8.97a6.6 6.6 0 1 1-8.93 8.93a.7 .7 0 0 1 1.24-.66a5.2 5.2 0 1 0 7.03-7.03a.7 .7 0 0 1 .66-1.24ZM8.92 7.18A.4 .4 0 0 1 9.48 7.18L11.22 8.92A.4 .4 0 0 1 11.22 9.48L9.48 11.22A.4 .4 0 0 1 8.92 11.22L7.18 9.48A.4 .4 0 0 1 7.18 8.92Z',
      props.color ?? COLORS.Icons.Tertiary,
    ),
  );

const PERSON =
  'M5 4.9a3 3 0 1 1 6 0a3 3 0 1 1-6 0ZM8 9.3c3.2 0 5.4 1.7 5.4 4 0 .6-.4 1-1 1H3.6c-.6 0-1-.4-1-1 0-2.3 2.2-4 5.4-4Z';

export const ProfileIcon = (props: IconProps) =>
  draw(props, 16, 16, fill(PERSON, props.fill ?? COLORS.Gray[30]));

export const ProfileBoldIcon = (props: IconProps) =>
  draw(props, 16, 16, fill(PERSON, props.color ?? COLORS.Icons.Tertiary));

export const CopyIcon = (props: IconProps) =>
  draw(
    { ...props, fill: 'none' },
    18,
    18,
    line(
      'M8.25 6.25h5a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2h-5a2 2 0 0 1-2-2v-5a2 2 0 0 1 2-2ZM11.75 6.25v-1.5a2 2 0 0 0-2-2h-5a2 2 0 0 0-2 2v5a2 2 0 0 0 2 2h1.5',
      COLORS.Text.Disable,
    ),
  );

export const PlusSquareIcon = (props: IconProps) =>
  draw(
    props,
    16,
    16,
    line(
      'M5 2h6a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3ZM8 5.2v5.6M5.2 8h5.6',
      props.color ?? COLORS.Icons.Tertiary,
    ),
  );

export const CrossIcon = (props: IconProps) =>
  draw(props, 16, 16, line('M4 4l8 8M12 4l-8 8', props.color ?? COLORS.Icons.Tertiary, 1.4));

export const ShowPasswordIcon = (props: IconProps) =>
  draw(
    props,
    20,
    14,
    fill(
      'M1.32 6.64a10.8 10.8 0 0 1 17.36 0a.6 .6 0 0 1 0 .72a10.8 10.8 0 0 1-17.36 0a.6 .6 0 0 1 0-.72ZM2.56 7a9.6 9.6 0 0 0 14.88 0a9.6 9.6 0 0 0-14.88 0ZM7.1 7a2.9 2.9 0 0 1 5.8 0a2.9 2.9 0 0 1-5.8 0ZM8.3 7a1.7 1.7 0 0 0 3.4 0a1.7 1.7 0 0 0-3.4 0Z',
      props.color ?? COLORS.Icons.Tertiary,
    ),
  );

export const HidePasswordIcon = (props: IconProps) =>
  draw(
    props,
    20,
    14,
    fill(
      'M1.32 6.64c2.04-2.75 5.26-4.37 8.68-4.37c.8 0 1.59 .08 2.35 .26l-1.03 1.03c-.43-.06-.88-.09-1.32-.09c-2.88 0-5.62 1.29-7.44 3.53c.81 1 1.81 1.81 2.92 2.4l-.89 .88c-1.26-.73-2.38-1.72-3.27-2.92c-.16-.21-.16-.51 0-.72ZM18.68 6.64c.16 .21 .16 .51 0 .72c-2.04 2.75-5.26 4.37-8.68 4.37c-.8 0-1.59-.08-2.35-.26l1.03-1.03c.43 .06 .88 .09 1.32 .09c2.88 0 5.62-1.29 7.44-3.53c-.81-1-1.81-1.81-2.92-2.4l.89-.88c1.26 .73 2.38 1.72 3.27 2.92ZM4.18 11.98l10.8-10.8a.6 .6 0 0 1 .84 .84l-10.8 10.8a.6 .6 0 0 1-.84-.84Z',
      props.color ?? COLORS.Icons.Tertiary,
    ),
  );

export const SearchIcon = (props: IconProps) =>
  draw(
    props,
    16,
    16,
    line(
      'M2.2 7a4.8 4.8 0 1 1 9.6 0a4.8 4.8 0 1 1-9.6 0ZM10.6 10.6L14 14',
      props.color ?? COLORS.Icons.Secondary,
      1.4,
    ),
  );

export const DotIcon = (props: IconProps) =>
  draw(
    props,
    9,
    9,
    fill('M0 4.5a4.5 4.5 0 1 1 9 0a4.5 4.5 0 1 1-9 0Z', props.color ?? COLORS.Background.Body),
  );

export const ProfileStrokeIcon = (props: IconProps) =>
  draw(
    props,
    20,
    20,
    line(
      'M6.6 6.4a3.4 3.4 0 1 1 6.8 0a3.4 3.4 0 1 1-6.8 0ZM3.6 17.2c0-3 2.8-4.9 6.4-4.9s6.4 1.9 6.4 4.9',
      COLORS.Icons.Tertiary,
    ),
  );

export const TicketStrokeIcon = (props: IconProps) =>
  draw(
    props,
    20,
    20,
    line(
      'M4.4 4.3a1.8 1.8 0 0 1 1.8-1.8h7.6a1.8 1.8 0 0 1 1.8 1.8v6.2a1.6 1.6 0 0 0 0 3.2v2a1.8 1.8 0 0 1-1.8 1.8H6.2a1.8 1.8 0 0 1-1.8-1.8v-2a1.6 1.6 0 0 0 0-3.2ZM7.3 5.9h3.2M12.6 5.9h.1M7.3 8.7h3.2M12.6 8.7h.1M8.3 12.1h.9M10.9 12.1h.9',
      COLORS.Icons.Tertiary,
    ),
  );

export const WalletStrokeIcon = (props: IconProps) =>
  draw(
    { ...props, fill: 'none' },
    20,
    20,
    fill(
      'M14.4 6.2v-1.6a1 1 0 0 0-1-1h-8.4a1.4 1.4 0 0 0-1.4 1.4v9.6a1.4 1.4 0 0 0 1.4 1.4h10a1.4 1.4 0 0 0 1.4-1.4v-6.4a1.4 1.4 0 0 0-1.4-1.4h-10.6a.6 .6 0 0 1 0-1.2h10.6a2.6 2.6 0 0 1 2.6 2.6v6.4a2.6 2.6 0 0 1-2.6 2.6h-10a2.6 2.6 0 0 1-2.6-2.6v-9.6a2.6 2.6 0 0 1 2.6-2.6h8.4a2.2 2.2 0 0 1 2.2 2.2v1.6a.6 .6 0 0 1-1.2 0ZM17 10h-3.4a1.4 1.4 0 0 0 0 2.8h3.4a.6 .6 0 0 1 0 1.2h-3.4a2.6 2.6 0 0 1 0-5.2h3.4a.6 .6 0 0 1 0 1.2Z',
      props.color ?? COLORS.Icons.Tertiary,
    ),
  );

export const LockStrokeIcon = (props: IconProps) =>
  draw(
    props,
    20,
    20,
    line(
      'M6 8.6h8a2 2 0 0 1 2 2v4.8a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-4.8a2 2 0 0 1 2-2ZM6.8 8.6V5.8a3.2 3.2 0 0 1 6.4 0v2.8',
      '#B2B3B7',
    ),
    fill('M10 11.4a1.2 1.2 0 0 1 .6 2.2v1a.6.6 0 0 1-1.2 0v-1a1.2 1.2 0 0 1 .6-2.2Z', '#B2B3B7'),
  );

/** A road barrier with its lamps. */
export const UnderConstructionIcon = (props: IconProps) =>
  draw(
    { viewBox: '0 0 32 32', ...props },
    80,
    80,
    fill(
      'M4.8 11.3h22.4a2.5 2.5 0 0 1 2.5 2.5v4.4a2.5 2.5 0 0 1-2.5 2.5h-22.4a2.5 2.5 0 0 1-2.5-2.5v-4.4a2.5 2.5 0 0 1 2.5-2.5ZM4.8 12.7a1.1 1.1 0 0 0-1.1 1.1v4.4a1.1 1.1 0 0 0 1.1 1.1h22.4a1.1 1.1 0 0 0 1.1-1.1v-4.4a1.1 1.1 0 0 0-1.1-1.1h-22.4Z',
      '#F6F7F9',
    ),
    fill(
      'M9.2 20.7v6.3a.7 .7 0 0 1-1.4 0v-6.3a.7 .7 0 0 1 1.4 0ZM24.2 20.7v6.3a.7 .7 0 0 1-1.4 0v-6.3a.7 .7 0 0 1 1.4 0ZM6 26.3h5a.7 .7 0 0 1 0 1.4h-5a.7 .7 0 0 1 0-1.4ZM21 26.3h5a.7 .7 0 0 1 0 1.4h-5a.7 .7 0 0 1 0-1.4Z',
      '#F6F7F9',
    ),
    fill(
      'M6.61 18A.5 .5 0 0 1 6.25 17.15L9.25 14.15A.5 .5 0 0 1 9.61 14L11.59 14A.5 .5 0 0 1 11.95 14.85L8.95 17.85A.5 .5 0 0 1 8.59 18ZM13.51 18A.5 .5 0 0 1 13.15 17.15L16.15 14.15A.5 .5 0 0 1 16.51 14L18.49 14A.5 .5 0 0 1 18.85 14.85L15.85 17.85A.5 .5 0 0 1 15.49 18ZM20.41 18A.5 .5 0 0 1 20.05 17.15L23.05 14.15A.5 .5 0 0 1 23.41 14L25.39 14A.5 .5 0 0 1 25.75 14.85L22.75 17.85A.5 .5 0 0 1 22.39 18ZM6.3 10.4a2.2 2.2 0 0 1 4.4 0ZM21.3 10.4a2.2 2.2 0 0 1 4.4 0Z',
      COLORS.Icons.Brand,
    ),
  );

export const ArrowRightIcon = (props: IconProps) =>
  draw(props, 12, 12, line('M4.4 2.2L8.2 6l-3.8 3.8', props.color ?? COLORS.Icons.Tertiary, 1.4));

export const ArrowUpIcon = (props: IconProps) =>
  draw(props, 14, 8, line('M1.6 6.6L7 1.4l5.4 5.2', props.color ?? COLORS.Icons.Tertiary, 1.4));

const CHECKBOX =
  'M4 .5h8a3.5 3.5 0 0 1 3.5 3.5v8a3.5 3.5 0 0 1-3.5 3.5h-8a3.5 3.5 0 0 1-3.5-3.5v-8a3.5 3.5 0 0 1 3.5-3.5Z';

export const CheckboxIcon = ({ hover = false, ...props }: IconProps & { hover?: boolean }) =>
  draw(
    props,
    16,
    16,
    line(CHECKBOX, hover ? COLORS.Divider.Standard : (props.color ?? COLORS.Divider.Light), 1),
  );

export const CheckboxSelectedIcon = ({ hover = false, ...props }: IconProps & { hover?: boolean }) =>
  draw(
    props,
    16,
    16,
    line(CHECKBOX, '#5E6165', 1, { strokeOpacity: hover ? 0.3 : 1 }),
    line('M4.4 8.3l2.5 2.5 4.8-5.4', props.color ?? '#F6F7F9', 1.6),
  );

/** A serrated edge over the full width of its container. */
export const HeaderFooterIcon = (props: IconProps) =>
  draw(
    { width: '100%', viewBox: '0 0 320 5', preserveAspectRatio: 'none', ...props },
    320,
    5,
    fill('M0 0h320v5H0Z', '#191A1F'),
    fill(`M0 0${'l5 5 5-5'.repeat(32)}Z`, props.color ?? COLORS.Icons.Secondary),
  );

const TILE = 'M8 0h8a8 8 0 0 1 8 8v8a8 8 0 0 1-8 8h-8a8 8 0 0 1-8-8v-8a8 8 0 0 1 8-8Z';

export const QuestionMarkIcon = (props: IconProps) =>
  draw(
    props,
    24,
    24,
    fill(TILE, props.color ?? COLORS.Icons.Tertiary),
    fill(
      'M8.3 9.63a3.7 3.7 0 1 1 5.81 2.91a.9 .9 0 0 1-.07 .04a2.3 2.3 0 0 0-1.15 1.73a.9 .9 0 0 1-1.78-.22a4.1 4.1 0 0 1 2-3.05a1.9 1.9 0 1 0-3.01-1.47a.9 .9 0 0 1-1.8 .06ZM10.85 17.2a1.15 1.15 0 1 1 2.3 0a1.15 1.15 0 1 1-2.3 0Z',
      '#323338',
    ),
  );

export const CheckmarkIcon = (props: IconProps) =>
  draw(props, 11, 10, line('M1.4 5.3l2.7 2.8 5.5-6.2', props.color ?? COLORS.Icons.Primary, 1.5));

export const TooltipIcon = (props: IconProps) =>
  draw(props, 12, 6, fill('M0 0h12L7.2 5.3a1.6 1.6 0 0 1-2.4 0Z', '#4C4D52'));

export const EditIcon = (props: IconProps) =>
  draw(
    props,
    24,
    24,
    fill(TILE, props.color ?? COLORS.Icons.Tertiary),
    fill(
      'M14.9 6.3a1.5 1.5 0 0 1 2.1 0l.7.7a1.5 1.5 0 0 1 0 2.1l-.9.9-2.8-2.8ZM13.1 8.1l2.8 2.8-6.2 6.2-3.3.6a.1.1 0 0 1-.1-.1l.6-3.3Z',
      '#323338',
    ),
  );
