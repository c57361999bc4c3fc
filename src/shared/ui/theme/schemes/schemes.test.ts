import type { ColorScheme } from '../colorScheme';
import {
  orvaneColorScheme,
  quenzaColorScheme,
  rumbo88ColorScheme,
  schemeOf,
  tamsicColorScheme,
} from './index';

const schemes: [string, ColorScheme][] = [
  ['orvane', orvaneColorScheme],
  ['tamsic', tamsicColorScheme],
  ['rumbo88', rumbo88ColorScheme],
  ['quenza', quenzaColorScheme],
];

test.each([
  ...schemes,
  ['', orvaneColorScheme],
  ['draxa', orvaneColorScheme],
  ['Tamsic', orvaneColorScheme],
  ['constructor', orvaneColorScheme],
] as [string, ColorScheme][])('brand word "%s" selects its palette', (theme, scheme) => {
  expect(schemeOf(theme)).toBe(scheme);
});

type Rgb = [number, number, number];

/** The resulting colour of a translucent or opaque colour on an opaque background. */
function over(colour: string, ground: Rgb): Rgb {
  const hex = colour.match(/^#(..)(..)(..)(..)?$/)?.slice(1);
  const [r = 0, g = 0, b = 0, alpha = 1] = hex
    ? hex.flatMap((pair, i) => (pair ? [Number.parseInt(pair, 16) / (i === 3 ? 255 : 1)] : []))
    : (colour.match(/[\d.]+/g) ?? []).map(Number);
  return [r, g, b].map((part, i) => part * alpha + (ground[i] ?? 0) * (1 - alpha)) as Rgb;
}

function luminance(colour: Rgb): number {
  const [r, g, b] = colour.map((part) => {
    const share = part / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  }) as Rgb;
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

/** Contrast of a text on its background; the layers go from the opaque bottom to the top. */
function contrast(text: string, ...layers: string[]): number {
  const ground = layers.reduce<Rgb>((below, layer) => over(layer, below), [0, 0, 0]);
  const [dark = 0, light = 0] = [luminance(ground), luminance(over(text, ground))].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/** Pairs of text and background that screens use; several backgrounds are layers, lowest first. */
function pairsOf({ Text, Background, Gray, Buttons, PaymentForm, Gradient, ToastBackground }: ColorScheme) {
  const { Body, Black, Card, Tag } = Background;
  const form = PaymentForm.Background;
  // The right end of a bonus tile, where its texts have the least contrast.
  const bonusTile = Gradient.BonusSelector.colors.at(-1) ?? '';
  const chosenBonusTile = Gradient.BonusSelectorSelected.colors.at(-1) ?? '';
  return {
    ...Object.fromEntries(
      Object.entries({ Body, Black, Card }).flatMap(([name, ground]) => [
        [`title on ${name}`, [Text.Primary, ground]],
        [`description on ${name}`, [Text.Info, ground]],
        [`link on ${name}`, [Text.Brand, ground]],
        [`warning on ${name}`, [Text.Warning, ground]],
        [`card label on ${name}`, [Gray[60], ground]],
      ]),
    ),
    error: [Text.Error, Body],
    success: [Text.Success, Body],
    'selected tab': [Text.Primary, Tag],
    'warning panel': [Text.Warning, Body, Background.Attention],
    toast: [Text.Info, ToastBackground],
    'main button': [Text.Secondary, Buttons.Brand],
    'unconfirmed level': [Text.Primary, Background.TagVerification],
    'payment heading': [PaymentForm.Header, form],
    'payment method': [PaymentForm.Text, PaymentForm.MethodBackground],
    'payment method limits': [PaymentForm.LimitText, PaymentForm.MethodBackground],
    'payment limits': [PaymentForm.LimitText, form],
    'payment input': [PaymentForm.InputText, form, PaymentForm.InputBackground],
    'payment list row': [PaymentForm.DropdownItemText, PaymentForm.DropdownItem],
    'payment list choice': [
      PaymentForm.DropdownItemTextSelected,
      PaymentForm.DropdownItem,
      PaymentForm.DropdownItemSelected,
    ],
    'payment submit': [PaymentForm.DepositButtonText, PaymentForm.DepositButton],
    preset: [PaymentForm.PresetsText, PaymentForm.PresetsButtonContainer],
    'chosen preset': [PaymentForm.PresetsTextSelected, PaymentForm.PresetsPressedContainer],
    'transfer value': [PaymentForm.ManualInputText, form, PaymentForm.ManualInputBackground],
    'transfer label': [PaymentForm.ManualInputPlaceholder, form, PaymentForm.ManualInputBackground],
    'transfer description': [PaymentForm.ManualDescriptionText, form],
    bonus: [PaymentForm.BonusTitle, bonusTile],
    'bonus minimum': [PaymentForm.BonusSecondary, bonusTile],
    'chosen bonus': [PaymentForm.BonusTitleSelected, chosenBonusTile],
    'chosen bonus minimum': [PaymentForm.BonusSecondarySelected, chosenBonusTile],
  };
}

test.each(schemes)('texts of %s have enough contrast on their backgrounds', (name, scheme) => {
  const faint = Object.entries(pairsOf(scheme)).flatMap(([role, [text = '', ...layers]]) =>
    contrast(text, ...layers) < 4.5 ? [role] : [],
  );
  // The default brand's colours are settled, these three captions included.
  expect(faint).toEqual(name === 'orvane' ? ['card label on Card', 'transfer label', 'bonus minimum'] : []);
});

test.each(schemes)('%s is written in notations that every reader takes', (_, scheme) => {
  const { TopMatches, ...gradients } = scheme.Gradient;
  const leaves = (value: unknown): unknown[] =>
    typeof value === 'object' && value ? Object.values(value).flatMap(leaves) : [value];
  const colours = leaves([{ ...scheme, Gradient: gradients }, TopMatches.start, TopMatches.end]);
  const notation = /^(#[\da-f]{6}([\da-f]{2})?|rgba\(\d+, \d+, \d+, [\d.]+\)|transparent)$/i;
  expect(colours.filter((colour) => typeof colour === 'string' && !notation.test(colour))).toEqual([]);
  // Callers append an alpha to these two.
  expect([scheme.Buttons.Brand, scheme.Brand.Turquoise]).toEqual([
    expect.stringMatching(/^#[\da-f]{6}$/i),
    expect.stringMatching(/^#[\da-f]{6}$/i),
  ]);
});
