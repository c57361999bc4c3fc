import { type CmsSection, SectionType } from '@/entities/cms';
import { keepGood } from '@/shared/lib/keepGood';
import { COLORS } from '@/shared/ui';

type Section = Pick<CmsSection, 'type' | 'sort' | 'content'>;

const CUSTOM_BLOCKS: readonly string[] = [SectionType.CUSTOM_BLOCK, SectionType.MOBILE_APP_CUSTOM_BLOCK];

/** What editors have written for the page, in their order. */
export const collapseCustomBlocksHtml = (sections: readonly (Section | null)[] | null | undefined): string =>
  keepGood(sections, ({ type }) => CUSTOM_BLOCKS.includes(type))
    .sort((a, b) => (a.sort ?? 0) - (b.sort ?? 0))
    .map(({ content }) => content ?? '')
    .join('');

/** With a base address, links to an anchor in the page itself would open the site. */
const SCROLL_TO_ANCHORS = `document.addEventListener('click', (event) => {
  const anchor = event.target.closest('a[href^="#"]')?.getAttribute('href').slice(1);
  if (anchor === undefined) return;
  event.preventDefault();
  (document.getElementById(anchor) ?? document.getElementsByName(anchor)[0])?.scrollIntoView();
});`;

/** A whole document around it, in the application's colours. Relative addresses are those of `origin`, the brand's site. */
export const wrapCustomPageHtml = (body: string, origin: string | undefined) =>
  `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
${origin ? `<base href="${origin}/">` : ''}
<style>
* { box-sizing: border-box; }
html, body { margin: 0; background: ${COLORS.Background.Body}; }
body { padding: 16px; color: ${COLORS.Text.Primary}; font-family: Roboto, system-ui, sans-serif; line-height: 1.4; }
a { color: ${COLORS.Text.Brand}; }
img, video, iframe { max-width: 100%; }
img, video { height: auto; }
</style>
</head>
<body>${body}
<script>${SCROLL_TO_ANCHORS}</script>
</body>
</html>`;
