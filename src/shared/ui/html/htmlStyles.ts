import type { TextStyle } from 'react-native';
import { COLORS, Typography } from '../theme';

/** A style for both texts and boxes: the browser's types for these two properties differ. */
export type HtmlStyle = Omit<TextStyle, 'cursor' | 'userSelect'>;

/** Styles by tag: text properties are inherited by the content, the others apply to the element's own box. */
export type HtmlTagsStyles = Readonly<Record<string, HtmlStyle>>;

const heading = (style: HtmlStyle): HtmlStyle => ({ ...style, color: COLORS.Text.Primary, marginBottom: 10 });
const bold: HtmlStyle = { fontWeight: '600' };
const italic: HtmlStyle = { fontStyle: 'italic' };
const struck: HtmlStyle = { textDecorationLine: 'line-through' };
const cell: HtmlStyle = { flex: 1 };

/** Styles of server HTML. An entry of the caller replaces the whole entry of the same tag. */
export const htmlTagsStyles: HtmlTagsStyles = {
  p: { marginBottom: 10 },
  li: { marginBottom: 10 },
  h1: heading(Typography.Headline1Bold),
  h2: heading(Typography.Headline2Bold),
  h3: heading(Typography.Headline3Bold),
  h4: heading(Typography.Headline),
  h5: heading(Typography.Headline3Bold),
  h6: heading(Typography.Headline3Bold),
  a: { color: COLORS.Text.Brand, textDecorationLine: 'underline' },
  b: bold,
  strong: bold,
  em: italic,
  i: italic,
  u: { textDecorationLine: 'underline' },
  del: struck,
  s: struck,
  strike: struck,
  blockquote: {
    color: COLORS.Text.Info,
    fontSize: 14,
    lineHeight: 18,
    fontStyle: 'italic',
    borderLeftWidth: 3,
    borderColor: COLORS.Divider.Standard,
    paddingLeft: 21,
    marginBottom: 10,
  },
  hr: { height: 1, backgroundColor: COLORS.Divider.Standard, marginBottom: 10 },
  table: { marginBottom: 10 },
  tr: { flexDirection: 'row', gap: 8 },
  td: cell,
  th: { ...cell, ...bold },
};

const INHERITED: ReadonlySet<string> = new Set<keyof HtmlStyle>([
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textTransform',
]);

/** Splits a tag's style into what its content inherits and what its box keeps. */
export function splitStyle(style: HtmlStyle): { text: HtmlStyle; box: HtmlStyle | undefined } {
  const entries = Object.entries(style);
  const box = entries.filter(([name]) => !INHERITED.has(name));
  return {
    text: Object.fromEntries(entries.filter(([name]) => INHERITED.has(name))),
    box: box.length > 0 ? Object.fromEntries(box) : undefined,
  };
}

const DECORATIONS = ['underline', 'line-through'] as const;

/** Merges a style into the inherited one. Underline and line-through combine. */
export function inherit(parent: HtmlStyle, own: HtmlStyle): HtmlStyle {
  const style = { ...parent, ...own };
  const written = `${parent.textDecorationLine ?? ''} ${own.textDecorationLine ?? ''}`;
  const lines = DECORATIONS.filter((line) => written.includes(line));
  if (lines.length > 0) style.textDecorationLine = lines.join(' ') as HtmlStyle['textDecorationLine'];
  // A larger font needs a larger line height, unless the style sets both.
  if (own.fontSize && !own.lineHeight && parent.fontSize && parent.lineHeight) {
    style.lineHeight = Math.round((parent.lineHeight / parent.fontSize) * own.fontSize);
  }
  return style;
}

/** The font file for a weight and a slant: otherwise the system would fake them. */
export function withFace({ fontWeight, fontStyle, ...style }: HtmlStyle): HtmlStyle {
  const family = style.fontFamily ?? 'Roboto-Regular';
  const isBold = fontWeight ? fontWeight === 'bold' || Number(fontWeight) >= 600 : family.includes('Bold');
  const isItalic = fontStyle ? fontStyle === 'italic' : family.includes('Italic');
  if (!isBold && !isItalic && !/Bold|Italic/.test(family)) return { ...style, fontWeight };
  return {
    ...style,
    fontFamily: `Roboto-${`${isBold ? 'Bold' : ''}${isItalic ? 'Italic' : ''}` || 'Regular'}`,
  };
}

const COLOR = /^(#[\da-f]{3,8}|(rgb|hsl)a?\([\d\s.,%/]+\)|(?!inherit|initial|unset|revert)[a-z]+)$/i;

/** Reads the few CSS properties that editors use in `style` attributes. */
export function inlineStyle(css: string | undefined): HtmlStyle {
  const style: HtmlStyle = {};
  for (const declaration of css?.split(';') ?? []) {
    const [name = '', ...rest] = declaration.split(':');
    const value = rest.join(':').trim().toLowerCase();
    switch (name.trim().toLowerCase()) {
      case 'color':
        if (COLOR.test(value)) style.color = value;
        break;
      case 'font-size':
        if (/^\d+(\.\d+)?px$/.test(value)) style.fontSize = Number.parseFloat(value);
        break;
      case 'font-weight':
        if (value === 'bold' || Number(value) >= 600) style.fontWeight = '600';
        else if (value === 'normal' || Number(value) > 0) style.fontWeight = '400';
        break;
      case 'font-style':
        if (value === 'italic' || value === 'normal') style.fontStyle = value;
        break;
      case 'text-align':
        if (value === 'left' || value === 'center' || value === 'right' || value === 'justify')
          style.textAlign = value;
        break;
      case 'text-decoration':
      case 'text-decoration-line':
        style.textDecorationLine = DECORATIONS.find((line) => value.includes(line)) ?? 'none';
        break;
    }
  }
  return style;
}
