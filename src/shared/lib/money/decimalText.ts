/**
 * Numbers as text in the few locales that amounts are shown in. Hermes leaves grouping, rounding and locale data to
 * the system, whose versions differ; these rules give every phone the same text.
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

/** A non-negative number without exponent: 1e-7 is "0.0000001". */
function plainText(value: number): string {
  const text = String(value);
  const mark = text.indexOf('e');
  if (mark < 0) return text;
  const digits = text.slice(0, mark).replace('.', '');
  const exponent = Number(text.slice(mark + 1));
  return exponent < 0 ? `0.${'0'.repeat(-exponent - 1)}${digits}` : digits.padEnd(exponent + 1, '0');
}

/** The number plus one, with at least as many digits. */
function increased(digits: string): string {
  const next = digits.length < 16 ? Number(digits) + 1 : BigInt(digits) + 1n;
  return String(next).padStart(digits.length, '0');
}

function grouped(whole: string, { group, groupSize }: Marks): string {
  let text = whole.slice(-3);
  for (let end = whole.length - 3; end > 0; end -= groupSize)
    text = whole.slice(Math.max(end - groupSize, 0), end) + group + text;
  return text;
}

/**
 * A finite non-negative number, rounded half up to `most` decimals, with at least `least` shown. Lists format
 * hundreds of amounts while they scroll, so this avoids patterns and temporary strings.
 */
export function decimalText(value: number, locale: MoneyLocale, least: number, most: number): string {
  const text = plainText(value);
  const point = text.indexOf('.');
  let whole = point < 0 ? text : text.slice(0, point);
  let fraction = point < 0 ? '' : text.slice(point + 1);
  if (fraction.length > most) {
    const isUp = Number(fraction[most]) >= 5;
    fraction = fraction.slice(0, most);
    if (isUp) {
      const rounded = increased(whole + fraction);
      whole = rounded.slice(0, rounded.length - most);
      fraction = rounded.slice(rounded.length - most);
    }
  }
  let shown = fraction.length;
  while (shown > least && fraction[shown - 1] === '0') shown -= 1;
  const decimals = fraction.slice(0, shown).padEnd(least, '0');

  const marks = MARKS[locale];
  return grouped(whole, marks) + (decimals && marks.decimal + decimals);
}
