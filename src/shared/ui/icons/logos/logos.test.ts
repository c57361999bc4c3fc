import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { SvgProps } from 'react-native-svg';
import { LogoDraxa } from './draxa';
import { LogoOrvane } from './orvane';
import { LogoQuenza } from './quenza';
import { LogoRumbo88 } from './rumbo88';
import { LogoTamsic } from './tamsic';

const logos: ((props: SvgProps) => ReactElement<SvgProps>)[] = [
  LogoOrvane,
  LogoTamsic,
  LogoRumbo88,
  LogoDraxa,
  LogoQuenza,
];

type Part = { id?: string; fill?: unknown; stroke?: unknown; children?: ReactNode };

const partsOf = (node: ReactNode): Part[] =>
  Array.isArray(node)
    ? node.flatMap(partsOf)
    : isValidElement<Part>(node)
      ? [node.props, ...partsOf(node.props.children)]
      : [];

test('the children of a logo, called as a plain function, bring every gradient that they draw with', () => {
  const defined = logos.map((logo) => {
    const parts = partsOf(logo({}).props.children);
    const ids = parts.flatMap(({ id }) => id ?? []);
    const used = parts.flatMap(
      ({ fill, stroke }) => String(fill ?? stroke).match(/(?<=^url\(#).+(?=\))/) ?? [],
    );
    expect(used.length).toBeGreaterThan(0);
    expect(new Set(used)).toEqual(new Set(ids));
    return ids;
  });
  // In a browser the names are global to the page.
  expect(new Set(defined.flat()).size).toBe(defined.flat().length);
});
