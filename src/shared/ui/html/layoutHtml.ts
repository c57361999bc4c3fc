import { lookUp } from '@/shared/lib/lookUp';
import { addLineBreak, addText, endText, type HtmlRun, type HtmlRunLook } from './htmlRuns';
import {
  type HtmlStyle,
  type HtmlTagsStyles,
  inherit,
  inlineStyle,
  splitStyle,
  withFace,
} from './htmlStyles';
import { elementsOf, findElement, type HtmlElement, type HtmlNode } from './parseHtml';

export type HtmlMarker = { text: string } | { checked: boolean };

/** The rendered blocks, one below the other. An element without a box of its own is replaced by its content. */
export type HtmlBlock =
  | { kind: 'text'; runs: HtmlRun[]; style: HtmlStyle; isHeading: boolean }
  | { kind: 'box'; blocks: HtmlBlock[]; style: HtmlStyle }
  | { kind: 'item'; blocks: HtmlBlock[]; style: HtmlStyle; marker: HtmlMarker; left: number; text: HtmlStyle }
  | { kind: 'image'; uri: string; label: string | undefined };

export type HtmlLook = {
  baseStyle: HtmlStyle;
  tagsStyles: HtmlTagsStyles;
  /** Elements left out together with everything inside them. */
  ignoredTags: readonly string[];
  /** Where the check marks of check lists stand. */
  checklistMarkerLeft: number;
};

const words = (text: string): ReadonlySet<string> => new Set(text.split(' '));

export const BLOCKS = words(
  'address article aside blockquote body center dd div dl dt fieldset figcaption figure footer form h1 h2 h3 h4 h5 h6 header hr html li main nav ol p pre section table tbody td tfoot th thead tr ul',
);
const NEVER_DRAWN = words(
  'audio button canvas head iframe input link meta noscript object script select style svg template textarea title video',
);

/** What an element's content inherits: the whole style so far, and how it differs from the surrounding block. */
type Inherited = HtmlRunLook & { style: HtmlStyle };

const MARKER_LEFT = 16;
const MARKER_GAP = 4;
const CHECKMARK_WIDTH = 11;
const CHARACTER_WIDTH = 9;

/** Turns the tree of a text into blocks to render. */
export function layoutHtml(nodes: readonly HtmlNode[], look: HtmlLook): HtmlBlock[] {
  const { tagsStyles, ignoredTags, checklistMarkerLeft } = look;

  function flow(children: readonly HtmlNode[], inherited: Inherited, parent?: HtmlElement): HtmlBlock[] {
    const base: Inherited = { ...inherited, run: undefined };
    const blocks: HtmlBlock[] = [];
    const numbers = parent?.tag === 'ol' ? numberItems(parent) : undefined;
    const isHeading = /^h\d$/.test(parent?.tag ?? '');
    let runs: HtmlRun[] = [];

    const breakText = () => {
      const text = endText(runs);
      if (text) blocks.push({ kind: 'text', runs: text, style: withFace(base.style), isHeading });
      runs = [];
    };

    const visit = (node: HtmlNode, outer: Inherited): void => {
      if (typeof node === 'string') {
        addText(runs, node, outer);
        return;
      }

      const { tag, attributes } = node;
      if (NEVER_DRAWN.has(tag) || ignoredTags.includes(tag)) return;
      if (tag === 'br') {
        addLineBreak(runs, outer);
        return;
      }
      if (tag === 'img') {
        breakText();
        if (attributes.src) blocks.push({ kind: 'image', uri: attributes.src, label: attributes.alt });
        return;
      }

      const { text, box } = splitStyle({ ...lookUp(tagsStyles, tag), ...inlineStyle(attributes.style) });
      const inner: Inherited = { ...outer, style: inherit(outer.style, text) };
      if (tag === 'a' && attributes.href) inner.href = attributes.href;
      // A quotation has one style: a bold word in it makes it bold as a whole.
      if (tag === 'blockquote' && findElement(node.children, (inside) => inside.tag === 'strong'))
        inner.style = inherit(inner.style, { fontWeight: '600' });

      if (tag === 'li') {
        breakText();
        blocks.push(...item(node, inner, box, markerOf(node, parent, numbers)));
      } else if (BLOCKS.has(tag)) {
        breakText();
        blocks.push(...boxed(tag, flow(node.children, inner, node), box));
      } else {
        if (Object.keys(text).length > 0) inner.run = withFace(inner.style);
        for (const child of node.children) visit(child, inner);
      }
    };

    for (const child of children) visit(child, base);
    breakText();
    return blocks;
  }

  function item(
    element: HtmlElement,
    inherited: Inherited,
    box: HtmlStyle = {},
    marker?: HtmlMarker,
  ): HtmlBlock[] {
    const isCheck = marker !== undefined && 'checked' in marker;
    const label =
      isCheck && findElement(element.children, ({ tag, children }) => tag === 'label' && !!children[0]);
    const struck: HtmlStyle = isCheck && marker.checked ? { textDecorationLine: 'line-through' } : {};
    const blocks = withoutLastMargin(
      flow((label || element).children, { ...inherited, style: inherit(inherited.style, struck) }, element),
    );
    if (!marker) return boxed('li', blocks, box);

    const left = isCheck ? checklistMarkerLeft : MARKER_LEFT;
    const width = isCheck ? CHECKMARK_WIDTH : CHARACTER_WIDTH * marker.text.length;
    const style = { ...box, paddingLeft: left + width + MARKER_GAP };
    return [{ kind: 'item', blocks, style, marker, left, text: withFace(inherited.style) }];
  }

  return flow(nodes, { style: look.baseStyle });
}

/** Puts an element's own box around its content; margins alone go to a single text. */
function boxed(tag: string, blocks: HtmlBlock[], box: HtmlStyle | undefined): HtmlBlock[] {
  const [only] = blocks;
  if (!box || (!only && tag !== 'hr')) return blocks;
  const hasMarginsOnly = Object.keys(box).every((name) => name.startsWith('margin'));
  if (blocks.length === 1 && only?.kind === 'text' && hasMarginsOnly)
    return [{ ...only, style: { ...only.style, ...box } }];
  return [{ kind: 'box', blocks, style: box }];
}

/** An item has its own margin, so that of its last paragraph is dropped. */
function withoutLastMargin(blocks: HtmlBlock[]): HtmlBlock[] {
  const last = blocks.at(-1);
  if (!last || last.kind === 'image') return blocks;
  return [...blocks.slice(0, -1), { ...last, style: { ...last.style, marginBottom: 0 } }];
}

function markerOf(
  element: HtmlElement,
  list: HtmlElement | undefined,
  numbers: ReadonlyMap<HtmlElement, number> | undefined,
): HtmlMarker | undefined {
  const { attributes } = element;
  if (numbers) return { text: `${numbers.get(element) ?? 1}.` };
  if (list?.tag !== 'ul') return attributes.value ? { text: `${attributes.value}.` } : undefined;
  if (!list.attributes.class?.includes('list-check')) return { text: '•' };
  return { checked: attributes['aria-checked'] === 'true' };
}

/** Numbers the items of a list from its `start`; an item's own `value` sets the count from there on. */
function numberItems(list: HtmlElement): ReadonlyMap<HtmlElement, number> {
  const read = (text = '') => Number.parseInt(text, 10);
  const start = read(list.attributes.start);
  let count = Number.isNaN(start) ? 0 : start - 1;
  const numbers = new Map<HtmlElement, number>();
  for (const element of elementsOf(list.children).filter(({ tag }) => tag === 'li')) {
    const own = read(element.attributes.value);
    count = Number.isNaN(own) ? count + 1 : own;
    numbers.set(element, count);
  }
  return numbers;
}
