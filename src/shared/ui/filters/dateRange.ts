/** One end of a range: the date of its wheel, and whether the player has chosen it. */
export type RangeSide = { date: Date; isChosen: boolean };
export type DateRange = { start: RangeSide; end: RangeSide };

export const emptyRange = (now: Date): DateRange => ({
  start: { date: now, isChosen: false },
  end: { date: now, isChosen: false },
});

/** Applies a turn of one end's wheel. If the other end would then be on the wrong side, it moves along. */
export function turn(range: DateRange, side: keyof DateRange, date: Date): DateRange {
  const chosen = { date, isChosen: true };
  const other = side === 'start' ? range.end : range.start;
  const isCrossed = side === 'start' ? other.date < date : other.date > date;
  const moved = isCrossed ? chosen : other;
  return side === 'start' ? { start: chosen, end: moved } : { start: moved, end: chosen };
}

/** Clearing the start clears the end as well. */
export const clearSide = (range: DateRange, side: keyof DateRange, now: Date): DateRange =>
  side === 'start' ? emptyRange(now) : { ...range, end: emptyRange(now).end };
