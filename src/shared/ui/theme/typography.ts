/**
 * The application's text styles. They have no colour: merge one first, then add the colour and any single override.
 * Styles without a weight get it from the font file.
 */
export const Typography = {
  Headline: { fontSize: 28, lineHeight: 36, fontFamily: 'Roboto-Bold' },
  Headline1Bold: { fontSize: 20, lineHeight: 22, fontFamily: 'Roboto-Bold', fontWeight: '700' },
  Headline2Bold: { fontSize: 18, lineHeight: 20, fontFamily: 'Roboto-Bold', fontWeight: '700' },
  Headline3Bold: { fontSize: 16, lineHeight: 18, fontFamily: 'Roboto-Bold' },
  TitleBold: { fontSize: 14, lineHeight: 18, fontFamily: 'Roboto-Bold' },
  TitleRegular: { fontSize: 18, lineHeight: 22, fontFamily: 'Roboto-Regular' },
  BodyRegular: { fontSize: 14, lineHeight: 18, fontFamily: 'Roboto-Regular' },
  FootnoteRegular: { fontSize: 16, lineHeight: 22, fontFamily: 'Roboto-Regular' },
  Button: { fontSize: 16, lineHeight: 20, fontFamily: 'Roboto-Medium', fontWeight: '500' },
  ButtonSmallSemibold: { fontSize: 14, lineHeight: 20, fontFamily: 'Roboto-Regular', fontWeight: '600' },
  ButtonSemibold: { fontSize: 14, lineHeight: 18, fontFamily: 'Roboto-Medium', fontWeight: '600' },
  ButtonSmallRegular: { fontSize: 12, lineHeight: 16, fontFamily: 'Roboto-Regular' },
  ButtonRegular: { fontSize: 16, lineHeight: 20, fontFamily: 'Roboto-Regular' },
  Info: { fontSize: 12, lineHeight: 16, fontFamily: 'Roboto-Regular' },
  BadgeBold: { fontSize: 10, lineHeight: 14, fontFamily: 'Roboto-Bold' },
} as const satisfies Record<string, TextStyle>;

type TextStyle = {
  fontSize: number;
  lineHeight: number;
  fontFamily: 'Roboto-Regular' | 'Roboto-Medium' | 'Roboto-Bold';
  fontWeight?: '500' | '600' | '700';
};
