import { COLORS } from '../theme';
import { cutHtml } from './cutHtml';
import { htmlTagsStyles } from './htmlStyles';
import { type HtmlBlock, layoutHtml } from './layoutHtml';
import { cleanHtml, parseHtml } from './parseHtml';

const layout = (html: string, maxLength = Number.POSITIVE_INFINITY) =>
  layoutHtml(cutHtml(parseHtml(cleanHtml(html)), maxLength), {
    baseStyle: { fontFamily: 'Roboto-Regular', fontSize: 14, lineHeight: 18 },
    tagsStyles: htmlTagsStyles,
    ignoredTags: [],
    checklistMarkerLeft: 16,
  });

/** What a reader sees: markers, faces (*bold*, /italic/), links and lines, a block a line. */
function read(blocks: HtmlBlock[]): string[] {
  return blocks.flatMap((block) => {
    if (block.kind === 'image') return [`[${block.uri}]`];
    if (block.kind === 'text') {
      const isStrong = block.style.fontFamily === 'Roboto-BoldItalic';
      const text = block.runs.map(({ text, run, href }) => {
        const family = run?.fontFamily ?? '';
        const slanted = family.includes('Italic') ? `/${text}/` : text;
        const bold = family.includes('Bold') ? `*${slanted}*` : slanted;
        return href ? `<${bold}>` : bold;
      });
      return [isStrong ? `!${text.join('')}` : text.join('')];
    }
    const [first = '', ...rest] = read(block.blocks);
    if (block.kind === 'box') return [`| ${first}`, ...rest];
    const marker = 'text' in block.marker ? block.marker.text : block.marker.checked ? '[x]' : '[ ]';
    return [`${marker} ${first}`, ...rest];
  });
}

test.each([
  ['plain words', ['plain words']],
  ['&lt;p&gt;escaped &lt;b&gt;markup&lt;/b&gt;&lt;/p&gt;', ['escaped *markup*']],
  ['<p>no lines at the end</p><br/> <BR>', ['no lines at the end']],
  ['<p>a <b>bold <i>both</i></b>  and\n<em>slanted</em> </p>', ['a *bold **/both/* and /slanted/']],
  ['<h2><b>all</b> of <a href="/x">it</a></h2>', ['*all* of <*it*>']],
  ['<p>one<br>two</p><p><br></p><p></p>', ['one\ntwo', ' ']],
  ['<div><p>a</p>loose<p>b</p></div>', ['a', 'loose', 'b']],
  ['<p>kept</p><script>alert(1)</script><style>p{}</style><svg><text>no</text></svg>', ['kept']],
  ['<p>see <img src="https://a/b.png"> below</p>', ['| see', '[https://a/b.png]', 'below']],
  ['<blockquote>said <strong>so</strong></blockquote>', ['| !said */so/*']],
  ['<ul><li>a</li><li><p>b</p><ol><li>c</li></ol></li></ul>', ['• a', '• b', '1. c']],
  ['<ol start="5"><li>a</li><li value="10">b</li><li>c</li></ol>', ['5. a', '10. b', '11. c']],
  ['<ol start="x"><li>a</li></ol>', ['1. a']],
  ['<ol start="0"><li>a</li></ol>', ['0. a']],
  [
    '<ul class="wide list-check"><li aria-checked="true"><label>a</label></li><li>b</li></ul>',
    ['[x] a', '[ ] b'],
  ],
  ['<li value="3">a</li><li>b</li>', ['3. a', 'b']],
  ['1 < 2 & 3 > 2', ['1 < 2 & 3 > 2']],
])('%s', (html, expected) => expect(read(layout(html))).toEqual(expected));

test('a ticked item is struck through, its links underlined as well, and its last paragraph adds no space', () => {
  const [item] = layout(
    '<ul class="list-check"><li aria-checked="true"><p>a <a href="/b">b</a></p></li></ul>',
  );
  expect(item).toMatchObject({
    style: { marginBottom: 10, paddingLeft: 31 },
    blocks: [
      {
        style: { textDecorationLine: 'line-through', marginBottom: 0 },
        runs: [
          { text: 'a ' },
          { text: 'b', run: { textDecorationLine: 'underline line-through', color: COLORS.Text.Brand } },
        ],
      },
    ],
  });
});

test('safe properties of the style attribute apply', () => {
  const [block] = layout('<p style="text-align: center; color: red; font-size:28px; width:9px">a</p>');
  expect(block).toMatchObject({ style: { textAlign: 'center', color: 'red', fontSize: 28, lineHeight: 36 } });
  expect(block).not.toHaveProperty('style.width');
});

test.each<[number, string[]]>([
  [9, ['😀bc', 'from…']],
  [11, ['😀bc', 'from…']],
  [12, ['😀bc', 'from 1000…']],
  [16, ['😀bc', 'from 1000 up']],
])(
  'a limit of %i characters counts across elements, ignores spaces and keeps words whole',
  (limit, expected) => {
    const html =
      limit < 16 ? '<p>😀bc</p> <p>from 1000 up</p><p>more</p>' : '<p>😀bc</p> <p>from 1000 up</p>';
    expect(read(layout(html, limit))).toEqual(expected);
  },
);

test.each([
  ['Up to 10 000 zł', 8, 'Up to…'],
  ['Up to 10&nbsp;000 zł', 13, 'Up to 10\u00a0000…'],
  ['Win <b>₹10</b>,000 now', 7, 'Win…'],
  ['<p>Win <b>₹10</b></p><p>000 players</p>', 7, 'Win *₹10…*'],
])('%s cut after %i characters has whole numbers only', (html, limit, expected) => {
  expect(read(layout(html, limit)).join('')).toBe(expected);
});
