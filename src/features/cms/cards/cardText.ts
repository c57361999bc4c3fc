import { COLORS, Typography } from '@/shared/ui';

const color = COLORS.Text.Info;
const block = { color, marginBottom: 10 };
const small = { ...Typography.TitleBold, ...block };
const struck = { color, textDecorationLine: 'line-through' } as const;

/** How an editor's text looks on a card. */
export const cardTextTagsStyles = {
  p: { ...Typography.BodyRegular, ...block },
  h1: { ...Typography.Headline1Bold, ...block },
  h2: { ...Typography.Headline2Bold, ...block },
  h3: { ...Typography.Headline3Bold, ...block },
  h4: small,
  h5: small,
  h6: small,
  li: {},
  del: struck,
  s: struck,
  strike: struck,
};
