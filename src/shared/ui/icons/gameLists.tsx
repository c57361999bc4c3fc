import { COLORS } from '../theme';
import { draw, fill, type IconProps, line } from './draw';

const BET_TILE = 'M4 0h8a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4h-8a4 4 0 0 1-4-4v-8a4 4 0 0 1 4-4Z';

export const BetWinIcon = (props: IconProps) =>
  draw(props, 16, 16, fill(BET_TILE, '#00B147'), line('M4.3 8.3l2.6 2.6 4.9-5.6', '#191A1F', 1.7));

export const BetLossIcon = (props: IconProps) =>
  draw(props, 16, 16, fill(BET_TILE, '#FF2F55'), line('M5.2 5.2l5.6 5.6M10.8 5.2l-5.6 5.6', '#191A1F', 1.7));

export const ArrowUpTriangleIcon = (props: IconProps) =>
  draw(
    props,
    12,
    12,
    fill(
      'M5.33 3.42A.8 .8 0 0 1 6.67 3.42L9.79 8.16A.8 .8 0 0 1 9.12 9.4L2.88 9.4A.8 .8 0 0 1 2.21 8.16Z',
      COLORS.Icons.Brand,
    ),
  );

/** The four symbols of a game pad. */
export const AllGamesIcon = (props: IconProps) =>
  draw(
    props,
    24,
    24,
    line(
      'M6.76 4.2A.5 .5 0 0 1 7.64 4.2L10.3 9.06A.5 .5 0 0 1 9.86 9.8L4.54 9.8A.5 .5 0 0 1 4.1 9.06ZM13.5 6.9a3.4 3.4 0 1 1 6.8 0a3.4 3.4 0 1 1-6.8 0ZM14.6 13.8h4.6a1 1 0 0 1 1 1v4.6a1 1 0 0 1-1 1h-4.6a1 1 0 0 1-1-1v-4.6a1 1 0 0 1 1-1ZM4 13.9l6.4 6.4M10.4 13.9L4 20.3',
      props.color ?? COLORS.Icons.Primary,
    ),
  );

export const CloseIcon = ({ color, ...props }: IconProps) =>
  draw(
    props,
    16,
    16,
    line('M1.8 8a6.2 6.2 0 1 1 12.4 0a6.2 6.2 0 1 1-12.4 0ZM5.9 5.9l4.2 4.2M10.1 5.9l-4.2 4.2', color),
  );

/** A frame with the `fill` of the caller. */
const frame = () =>
  line(
    'M8 .5h16a7.5 7.5 0 0 1 7.5 7.5v16a7.5 7.5 0 0 1-7.5 7.5h-16a7.5 7.5 0 0 1-7.5-7.5v-16a7.5 7.5 0 0 1 7.5-7.5Z',
    COLORS.Icons.Brand,
    1,
  );

export const FilterIcon = (props: IconProps) =>
  draw(
    props,
    32,
    32,
    frame(),
    line('M8.5 10.5h15M8.5 16h15M8.5 21.5h15', COLORS.Icons.Brand),
    fill(
      'M17.3 10.5a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0ZM10.8 16a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0ZM15.3 21.5a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0Z',
      COLORS.Icons.Brand,
      { stroke: COLORS.Icons.Brand, strokeWidth: 0.6 },
    ),
  );

/** The star's inside also has the caller's `fill`. */
export const FavoriteIcon = (props: IconProps) =>
  draw(
    props,
    32,
    32,
    frame(),
    line(
      'M15.29 9.34A.8 .8 0 0 1 16.71 9.34L18.54 12.81A.4 .4 0 0 0 18.82 13.02L22.69 13.68A.8 .8 0 0 1 23.12 15.03L20.39 17.84A.4 .4 0 0 0 20.28 18.18L20.84 22.06A.8 .8 0 0 1 19.69 22.89L16.18 21.16A.4 .4 0 0 0 15.82 21.16L12.31 22.89A.8 .8 0 0 1 11.16 22.06L11.72 18.18A.4 .4 0 0 0 11.61 17.84L8.88 15.03A.8 .8 0 0 1 9.31 13.68L13.18 13.02A.4 .4 0 0 0 13.46 12.81Z',
      COLORS.Icons.Brand,
    ),
  );

export const FavoriteLabelIcon = ({ fill: inside = 'none', ...props }: IconProps) =>
  draw(
    props,
    24,
    24,
    line(
      'M11.12 4.78A1 1 0 0 1 12.88 4.78L14.82 8.44A.5 .5 0 0 0 15.18 8.7L19.26 9.41A1 1 0 0 1 19.81 11.09L16.92 14.07A.5 .5 0 0 0 16.78 14.49L17.37 18.59A1 1 0 0 1 15.94 19.63L12.22 17.8A.5 .5 0 0 0 11.78 17.8L8.06 19.63A1 1 0 0 1 6.63 18.59L7.22 14.49A.5 .5 0 0 0 7.08 14.07L4.19 11.09A1 1 0 0 1 4.74 9.41L8.82 8.7A.5 .5 0 0 0 9.18 8.44Z',
      props.color ?? COLORS.Icons.Primary,
      1.2,
      { fill: inside },
    ),
  );
