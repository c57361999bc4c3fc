import { createElement, type ReactElement } from 'react';
import Svg, { Path, type PathProps, type SvgProps } from 'react-native-svg';

/**
 * An icon is a plain function from props to one drawing: no state, no hooks, no wrapper. It reads its colours from
 * the palette when it renders, and the caller's props override the defaults of the root. Path data without a note is
 * in units of the icon's default size.
 */
export type IconProps = SvgProps;

/** The root at its default size. A view box of another size goes before the caller's properties. */
export const draw = (props: SvgProps, width: number, height: number, ...parts: ReactElement[]) =>
  createElement(Svg, { width, height, viewBox: `0 0 ${width} ${height}`, fill: 'none', ...props }, ...parts);

export const fill = (d: string, colour?: PathProps['fill'], more?: PathProps) =>
  createElement(Path, { d, fill: colour, ...more });

export const line = (d: string, colour?: PathProps['stroke'], strokeWidth = 1.2, more?: PathProps) =>
  createElement(Path, {
    d,
    stroke: colour,
    strokeWidth,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    ...more,
  });
