import { decodeHTML } from 'entities/decode';
import { Parser } from 'htmlparser2';

export type HtmlElement = {
  tag: string;
  attributes: Readonly<Record<string, string>>;
  children: HtmlNode[];
};
export type HtmlNode = string | HtmlElement;

/** Texts of the server are markup, escaped markup or plain text. Returns markup without line breaks at its end. */
export function cleanHtml(html: string): string {
  const markup = decodeHTML(html)
    .trim()
    .replace(/(?:<br\s*\/?>\s*)+$/i, '');
  return markup.startsWith('<') ? markup : `<p>${markup}</p>`;
}

/** Parses markup leniently: unclosed and wrongly nested elements give the same tree as in a browser. */
export function parseHtml(markup: string): HtmlNode[] {
  const root: HtmlNode[] = [];
  const open = [root];
  const parser = new Parser(
    {
      onopentag(tag, attributes) {
        const element = { tag, attributes, children: [] };
        open.at(-1)?.push(element);
        open.push(element.children);
      },
      ontext: (text) => void open.at(-1)?.push(text),
      onclosetag: () => void open.pop(),
    },
    { decodeEntities: false },
  );
  parser.end(markup);
  return root;
}

/** The text alone, for screen readers. */
export function readHtmlText(html: string): string {
  const read = (nodes: readonly HtmlNode[]): string =>
    nodes.map((node) => (typeof node === 'string' ? node : read(node.children))).join('');
  return read(parseHtml(cleanHtml(html)));
}

/** Whether a text of the server has nothing to read: editors leave "<p>&nbsp;</p>" behind. */
export const isRichTextEmpty = (html: string | null | undefined): boolean =>
  !html || !readHtmlText(html).trim();

export const elementsOf = (nodes: readonly HtmlNode[]): HtmlElement[] =>
  nodes.filter((node) => typeof node !== 'string');

/** The first matching element inside, at any depth. */
export function findElement(
  nodes: readonly HtmlNode[],
  fits: (element: HtmlElement) => boolean,
): HtmlElement | undefined {
  for (const element of elementsOf(nodes)) {
    const found = fits(element) ? element : findElement(element.children, fits);
    if (found) return found;
  }
  return undefined;
}
