import { parseDate } from '@/shared/lib/dates';

/** Day and month as the language writes them, "5 Mar". A language tag that the device refuses gives plain English. */
export function formatSpinDate(text: string | null | undefined, language: string): string {
  const date = parseDate(text);
  if (!date) return '';
  try {
    return new Intl.DateTimeFormat(language, { day: 'numeric', month: 'short' }).format(date);
  } catch {
    return date.toDateString();
  }
}
