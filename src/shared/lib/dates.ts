import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** Days travel as "yyyy-MM-dd", without a time and without a zone. */
export const formatDay = (date: Date): string => format(date, 'yyyy-MM-dd');

/**
 * Reads an ISO 8601 text. A date without a time is that day in the player's time zone: read as UTC, dates of birth
 * would be a day early in the Americas. Undefined for an invalid date.
 */
export function parseDate(text: string | null | undefined): Date | undefined {
  if (!text) return undefined;
  const date = parseISO(text);
  return isValid(date) ? date : undefined;
}

const formatted = (text: string | null | undefined, pattern: string): string | null => {
  const date = parseDate(text);
  return date ? format(date, pattern) : null;
};

/** A server date for display in the device's time zone, "07.03.2025"; null for a missing one. */
export function dateStringToFormatDate(
  text?: string | null,
  { withoutYear, withTime }: { withoutYear?: boolean; withTime?: boolean } = {},
): string | null {
  return formatted(text, `${withoutYear ? 'dd.MM' : 'dd.MM.yyyy'}${withTime ? ' HH:mm' : ''}`);
}

/** A calendar day, which the server may send as its midnight: the same one in every time zone. */
export const formatCalendarDay = (text: string | null | undefined): string | null =>
  dateStringToFormatDate(text?.replace(/T00:00(:00(\.0+)?)?(Z|[+-]00:?00)?$/, ''));

/** The time of a server date, with seconds unless `withSeconds` is false. */
export function dateStringToFormatTime(
  text?: string | null,
  { withSeconds = true }: { withSeconds?: boolean } = {},
): string | null {
  return formatted(text, withSeconds ? 'HH:mm:ss' : 'HH:mm');
}
