import { COLORS, HtmlContent, Typography } from '@/shared/ui';

type Props = { html: string; color?: string };

/** A card has no room for these. Text inside a "div" may be an offer's condition and stays. */
const LEFT_OUT = [
  'img',
  'picture',
  'video',
  'iframe',
  'table',
  'script',
  'style',
  'ul',
  'ol',
  'li',
  'blockquote',
  'hr',
];

/** The words of a banner that an editor has formatted. Its links are plain text: the card has its own button. */
export function BannerHtmlContent({ html, color = COLORS.Text.Primary }: Props) {
  const heading = { color, marginBottom: 2 };
  const strong = { color, fontWeight: '600' } as const;
  const slanted = { color, fontStyle: 'italic' } as const;
  const paragraph = { ...Typography.BodyRegular, color, marginBottom: 4 };
  return (
    <HtmlContent
      html={html}
      baseStyle={{ color }}
      ignoredTags={LEFT_OUT}
      withLinks={false}
      tagsStyles={{
        h1: { ...Typography.Headline1Bold, ...heading },
        h2: { ...Typography.Headline2Bold, ...heading },
        h3: { ...Typography.Headline3Bold, ...heading },
        h4: { ...Typography.TitleBold, ...heading },
        p: paragraph,
        div: paragraph,
        b: strong,
        strong,
        i: slanted,
        em: slanted,
        u: { color, textDecorationLine: 'underline' },
        span: { color },
      }}
    />
  );
}
