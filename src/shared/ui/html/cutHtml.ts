import { BLOCKS } from './layoutHtml';
import type { HtmlElement, HtmlNode } from './parseHtml';

/** Separates the text of two blocks. */
const breakAround = ({ tag }: HtmlElement): string => (tag === 'br' || BLOCKS.has(tag) ? '\u2029' : '');

/** A word, or a number with the spaces between its groups: "10 000". */
const WORD = /\S+(?:(?<=\d)[^\S\u2029]+(?=\d)\S+)*/g;

/**
 * Keeps the first `budget` characters of a text across several elements; spaces between elements don't count. It ends
 * after a whole word or number and adds an ellipsis, so that an amount never loses its last digits.
 */
export function cutHtml(nodes: readonly HtmlNode[], budget: number): readonly HtmlNode[] {
  let text = '';
  let left = budget;
  let end: number | undefined;
  const read = (node: HtmlNode): void => {
    if (typeof node !== 'string') {
      text += breakAround(node);
      node.children.forEach(read);
      text += breakAround(node);
      return;
    }
    const characters = node.trim() ? [...node] : [];
    if (characters.length > left) end ??= text.length + characters.slice(0, left).join('').length;
    left = Math.max(0, left - characters.length);
    text += node;
  };
  nodes.forEach(read);
  if (end === undefined) return nodes;

  const limit = end;
  const words = [...text.matchAll(WORD)];
  const cutWord = words.find(({ 0: word, index }) => index < limit && limit < index + word.length);
  const length = text.slice(0, cutWord?.index ?? limit).trimEnd().length;

  let place = 0;
  let isOver = false;
  const cut = (node: HtmlNode): HtmlNode => {
    if (typeof node !== 'string') {
      place += breakAround(node).length;
      const children = node.children.map(cut);
      place += breakAround(node).length;
      return { ...node, children };
    }
    const start = place;
    place += node.length;
    if (!node.trim() || place < length) return node;
    if (isOver) return '';
    isOver = true;
    return `${node.slice(0, Math.max(0, length - start))}…`;
  };
  return nodes.map(cut);
}
