/** Where an option lies in the strip. */
export type OptionBox = { x: number; width: number };

/** Space before and after the strip inside its scroll view. */
export const STRIP_INSET = 16;

type View = { offset: number; width: number };

/**
 * Where the strip scrolls after a choice, so that the next option in that direction is visible too; undefined when it
 * already is.
 */
export function scrollTarget(
  boxes: readonly (OptionBox | undefined)[],
  selected: number,
  previous: number,
  visible: View,
): number | 'end' | undefined {
  if (selected < 0) return undefined;
  if (selected === 0) return 0;
  if (selected === boxes.length - 1) return 'end';

  const neighbour = boxes[selected >= previous ? selected + 1 : selected - 1];
  if (!neighbour) return undefined;
  const left = neighbour.x + STRIP_INSET;
  const right = left + neighbour.width;
  if (left < visible.offset) return Math.max(0, left);
  if (right > visible.offset + visible.width) return right - visible.width;
  return undefined;
}
