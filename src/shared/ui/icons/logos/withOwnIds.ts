import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';

type Part = { id?: string; fill?: unknown; stroke?: unknown; children?: ReactNode };

/**
 * Gives a drawing unique gradient ids. In a browser ids are global to the page: a second logo would use the first
 * one's gradients, which disappear while that is in a hidden tab.
 */
export function withOwnIds<Props extends Part>(drawing: ReactElement<Props>, owner: string): ReactElement {
  const { id, fill, stroke, children } = drawing.props;
  const own = (colour: unknown) =>
    typeof colour === 'string' ? colour.replace(/^url\(#(.+)\)$/, `url(#$1${owner})`) : colour;
  const parts = Children.map(children, (part) =>
    isValidElement<Part>(part) ? withOwnIds(part, owner) : part,
  );
  return cloneElement<Part>(
    drawing,
    {
      ...(id && { id: id + owner }),
      ...(fill !== undefined && { fill: own(fill) }),
      ...(stroke !== undefined && { stroke: own(stroke) }),
    },
    parts,
  );
}
