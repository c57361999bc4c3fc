import { parseDate } from '@/shared/lib/dates';

/** Day and month in the language's own format, "5 Mar". English when the device does not accept the language tag. */
export function formatSpinDate(text: string | null | undefined, language: string): string {
  const date = parseDate(text);
  if (!date) return '';
  // Devices write Serbian in Cyrillic unless told; all of our texts are in Latin letters.
  const tag = /^sr\b/.test(language) ? 'sr-Latn' : language;
  try {
    return new Intl.DateTimeFormat(tag, { day: 'numeric', month: 'short' }).format(date);
  } catch {
    return date.toDateString();
  }
}
