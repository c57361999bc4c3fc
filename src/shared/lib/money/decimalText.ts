/**
 * Numbers as text in the few locales that amounts are shown in. The phone's engine leaves grouping,
 * rounding and locale data to the system, whose versions differ; these rules give every phone the same text.
 */
type Marks = {
  readonly decimal: string;
  readonly group: string;
  /** Size of the groups beyond the last three digits. */
  readonly groupSize: number;
};

const NBSP = '\u00a0';
const POINT: Marks = { decimal: '.', group: ',', groupSize: 3 };
const COMMA: Marks = { decimal: ',', group: '.', groupSize: 3 };

const MARKS = {
  en: POINT,
  'en-IN': { ...POINT, groupSize: 2 },
  'es-AR': COMMA,
  'es-CO': COMMA,
  pl: { ...COMMA, group: NBSP },
  sr: COMMA,
} as const satisfies Record<string, Marks>;

export type MoneyLocale = keyof typeof MARKS;

/** The digits of a number that is not negative, without exponent: 1e-7 is "0.0000001". */
function plainDigits(value: number): { whole: string; fraction: string } {
  const [mantissa = '', exponent = '0'] = String(value).split('e');
  const [whole = '', fraction = ''] = mantissa.split('.');
  const shift = Number(exponent);
  if (shift < 0) return { whole: '0', fraction: '0'.repeat(-shift - 1) + whole + fraction };
  return { whole: whole + fraction.padEnd(shift, '0').slice(0, shift), fraction: fraction.slice(shift) };
}

function grouped(whole: string, { group, groupSize }: Marks): string {
  let rest = whole.slice(0, -3);
  let text = whole.slice(-3);
  while (rest) {
    text = rest.slice(-groupSize) + group + text;
    rest = rest.slice(0, -groupSize);
  }
  return text;
}

/** A finite number that is not negative, rounded to `most` decimals with halves going up, at least `least` shown. */
export function decimalText(value: number, locale: MoneyLocale, least: number, most: number): string {
  const marks = MARKS[locale];
  let { whole, fraction } = plainDigits(value);
  if (fraction.length > most) {
    const isUp = (fraction[most] ?? '0') >= '5';
    const kept = whole + fraction.slice(0, most);
    const rounded = isUp ? String(BigInt(kept) + 1n).padStart(kept.length, '0') : kept;
    whole = rounded.slice(0, rounded.length - most);
    fraction = rounded.slice(rounded.length - most);
  }
  const decimals = fraction.replace(/0+$/, '').padEnd(least, '0');
  return grouped(whole, marks) + (decimals && marks.decimal + decimals);
}
