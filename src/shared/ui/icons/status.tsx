import { COLORS } from '../theme';
import { draw, fill, type IconProps, line } from './draw';

const RULE_TILE = 'M4.5 0h6a4 4 0 0 1 4 4v6a4 4 0 0 1-4 4h-6a4 4 0 0 1-4-4v-6a4 4 0 0 1 4-4Z';

export const ValidationErrorIcon = (props: IconProps) =>
  draw(
    props,
    15,
    14,
    fill(RULE_TILE, props.color ?? COLORS.Icons.Tertiary),
    line('M5 4.5l5 5M10 4.5l-5 5', '#4C4D52', 1.5),
  );

export const ValidationSuccessIcon = (props: IconProps) =>
  draw(
    props,
    15,
    14,
    fill(RULE_TILE, props.color ?? COLORS.Icons.Success),
    line('M4.3 7.2l2.3 2.3 4.2-4.8', '#4C4D52', 1.5),
  );

/** Drawn in the `fill` that the caller gives. */
export const SearchTabIcon = (props: IconProps) =>
  draw(
    { ...props, fill: 'none' },
    28,
    28,
    line('M5 12.5a7.5 7.5 0 1 1 15 0a7.5 7.5 0 1 1-15 0ZM18 18l5.5 5.5', props.fill, 1.6),
  );

export const ClosePromoIcon = (props: IconProps) =>
  draw(props, 24, 25, line('M6 6.5l12 12M18 6.5l-12 12', '#F6F7F9', 1.6));

export const TimerIcon = (props: IconProps) =>
  draw(
    props,
    14,
    14,
    fill(
      'M1 7a6 6 0 0 1 12 0a6 6 0 0 1-12 0ZM2.2 7a4.8 4.8 0 0 0 9.6 0a4.8 4.8 0 0 0-9.6 0ZM7.6 4v2.86l1.71 1.03a.6 .6 0 0 1-.62 1.02l-2-1.2a.6 .6 0 0 1-.29-.51v-3.2a.6 .6 0 0 1 1.2 0Z',
      'white',
    ),
  );

export const CrossCircleIcon = (props: IconProps) =>
  draw(
    props,
    16,
    16,
    fill(
      'M1 8a7 7 0 1 1 14 0a7 7 0 1 1-14 0ZM8 7.01L9.91 5.11A.7 .7 0 0 1 10.89 6.09L8.99 8L10.89 9.91A.7 .7 0 0 1 9.91 10.89L8 8.99L6.09 10.89A.7 .7 0 0 1 5.11 9.91L7.01 8L5.11 6.09A.7 .7 0 0 1 6.09 5.11Z',
      props.color ?? COLORS.Icons.Brand,
      { fillRule: 'evenodd' },
    ),
  );

export const OpenMenuIcon = (props: IconProps) =>
  draw(
    { ...props, fill: 'none' },
    20,
    20,
    line('M3.33 5h13.33M3.33 10h13.33M3.33 15h13.33', COLORS.Icons.Brand, 1.6),
  );

export const CloseMenuIcon = (props: IconProps) =>
  draw(
    { ...props, fill: 'none' },
    20,
    20,
    line('M3.33 5h13.33M3.33 10h10.83M3.33 15h8.33', COLORS.Icons.Brand, 1.6),
  );

export const HomeIcon = (props: IconProps) =>
  draw(
    props,
    20,
    20,
    fill(
      'M8.83 3.2a1.8 1.8 0 0 1 2.34 0l5.6 4.78a1.8 1.8 0 0 1 .63 1.37v5.65a2.4 2.4 0 0 1-2.4 2.4h-10a2.4 2.4 0 0 1-2.4-2.4v-5.65a1.8 1.8 0 0 1 .63-1.37l5.6-4.78ZM9.61 4.12l-5.6 4.78a.6 .6 0 0 0-.21 .45v5.65a1.2 1.2 0 0 0 1.2 1.2h10a1.2 1.2 0 0 0 1.2-1.2v-5.65a.6 .6 0 0 0-.21-.45l-5.6-4.78a.6 .6 0 0 0-.78 0ZM7.3 16.8v-3.8a1.8 1.8 0 0 1 1.8-1.8h1.8a1.8 1.8 0 0 1 1.8 1.8v3.8a.6 .6 0 0 1-1.2 0v-3.8a.6 .6 0 0 0-.6-.6h-1.8a.6 .6 0 0 0-.6 .6v3.8a.6 .6 0 0 1-1.2 0Z',
      '#B2B3B7',
    ),
  );

export const SuccessfulCopyIcon = () =>
  draw({}, 18, 18, line('M3.8 9.6l3.6 3.6 6.8-8', COLORS.Icons.Brand, 1.5));

export const PlayIcon = (props: IconProps) =>
  draw(
    props,
    14,
    15,
    fill(
      'M2.6 3.17A1.2 1.2 0 0 1 4.44 2.15L11.37 6.48A1.2 1.2 0 0 1 11.37 8.52L4.44 12.85A1.2 1.2 0 0 1 2.6 11.83Z',
      '#0D0E0F',
    ),
  );

export const AttentionIcon = (props: IconProps) =>
  draw(
    props,
    24,
    24,
    fill(
      'M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0ZM12 6.2a1.1 1.1 0 0 1 1.1 1.2l-.4 5.4a.7.7 0 0 1-1.4 0l-.4-5.4A1.1 1.1 0 0 1 12 6.2ZM10.8 16.6a1.2 1.2 0 1 1 2.4 0a1.2 1.2 0 1 1-2.4 0Z',
      props.color ?? COLORS.Text.Brand,
      { fillRule: 'evenodd' },
    ),
  );

const ROSETTE =
  'M9 1.7a2.4 2.4 0 0 1 4.29 1.39a2.4 2.4 0 0 1 2.65 3.65a2.4 2.4 0 0 1 0 4.52a2.4 2.4 0 0 1-2.65 3.65a2.4 2.4 0 0 1-4.29 1.39a2.4 2.4 0 0 1-4.29-1.39a2.4 2.4 0 0 1-2.65-3.65a2.4 2.4 0 0 1 0-4.52a2.4 2.4 0 0 1 2.65-3.65a2.4 2.4 0 0 1 4.29-1.39Z';
const MARK = '#F6F7F9';

export const VerifiedBadge = (props: IconProps) =>
  draw(
    props,
    18,
    18,
    fill(ROSETTE, '#00B147'),
    fill(
      'M6.43 8.67l1.64 1.64l3.57-4.01a.75 .75 0 0 1 1.12 1l-4.1 4.6a.75 .75 0 0 1-1.09 .03l-2.2-2.2a.75 .75 0 0 1 1.06-1.06Z',
      MARK,
    ),
  );

export const NotVerifiedBadge = (props: IconProps) =>
  draw(
    props,
    18,
    18,
    fill(ROSETTE, '#DA5000'),
    fill(
      'M9.8 5.4v4a.8 .8 0 0 1-1.6 0v-4a.8 .8 0 0 1 1.6 0ZM8.05 12.3a.95 .95 0 1 1 1.9 0a.95 .95 0 1 1-1.9 0Z',
      MARK,
    ),
  );

export const ProcessingBadge = (props: IconProps) =>
  draw(
    props,
    18,
    18,
    fill(ROSETTE, '#2753E2'),
    fill(
      'M8.5 6.7v-2a.5 .5 0 0 1 1 0v2a.5 .5 0 0 1-1 0ZM10.28 7.02l1.41-1.41a.5 .5 0 0 1 .7 .7l-1.41 1.41a.5 .5 0 0 1-.7-.7ZM11.3 8.5h2a.5 .5 0 0 1 0 1h-2a.5 .5 0 0 1 0-1ZM10.98 10.28l1.41 1.41a.5 .5 0 0 1-.7 .7l-1.41-1.41a.5 .5 0 0 1 .7-.7ZM9.5 11.3v2a.5 .5 0 0 1-1 0v-2a.5 .5 0 0 1 1 0ZM7.72 10.98l-1.41 1.41a.5 .5 0 0 1-.7-.7l1.41-1.41a.5 .5 0 0 1 .7 .7ZM6.7 9.5h-2a.5 .5 0 0 1 0-1h2a.5 .5 0 0 1 0 1ZM7.02 7.72l-1.41-1.41a.5 .5 0 0 1 .7-.7l1.41 1.41a.5 .5 0 0 1-.7 .7Z',
      MARK,
    ),
  );

export const PhoneIcon = ({ color, ...props }: IconProps) =>
  draw(
    { viewBox: '0 0 24 24', ...props },
    16,
    16,
    line(
      'M8.2 4.2l1.7 3.8a1.5 1.5 0 0 1-.4 1.7l-1.5 1.3a12 12 0 0 0 5 5l1.3-1.5a1.5 1.5 0 0 1 1.7-.4l3.8 1.7a1.5 1.5 0 0 1 .9 1.6c-.3 2-1.9 3.4-3.9 3.4C9.9 20.8 3.2 14.1 3.2 7.2c0-2 1.4-3.6 3.4-3.9a1.5 1.5 0 0 1 1.6.9Z',
      color ?? COLORS.Icons.Primary,
      1.8,
    ),
  );

export const EnvelopeIcon = ({ color, ...props }: IconProps) =>
  draw(
    { viewBox: '0 0 24 24', ...props },
    16,
    16,
    line(
      'M5.5 5h13a2.5 2.5 0 0 1 2.5 2.5v9a2.5 2.5 0 0 1-2.5 2.5h-13a2.5 2.5 0 0 1-2.5-2.5v-9a2.5 2.5 0 0 1 2.5-2.5ZM3.8 6.6l6.7 5.5a2.4 2.4 0 0 0 3 0l6.7-5.5',
      color ?? COLORS.Icons.Primary,
      1.8,
    ),
  );

export const DinaModalCloseIcon = (props: IconProps) =>
  draw(props, 14, 14, line('M2 2l10 10M12 2L2 12', '#B2B3B7', 1.4));
