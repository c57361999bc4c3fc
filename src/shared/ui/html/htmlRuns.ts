import type { HtmlStyle } from './htmlStyles';

/** How a stretch of text differs from its block: a style of its own, a link. */
export type HtmlRunLook = { run?: HtmlStyle; href?: string };
export type HtmlRun = HtmlRunLook & { text: string };

/** Adds text as a browser would: white space becomes one space, and none at the start of a line. */
export function addText(runs: HtmlRun[], written: string, look: HtmlRunLook): void {
  const last = runs.at(-1);
  const text = written.replace(/[ \t\r\n\f]+/g, ' ');
  add(runs, !last || /[ \n]$/.test(last.text) ? text.replace(/^ /, '') : text, look);
}

export function addLineBreak(runs: HtmlRun[], look: HtmlRunLook): void {
  const last = runs.at(-1);
  if (last) last.text = last.text.replace(/ $/, '');
  add(runs, '\n', look);
}

function add(runs: HtmlRun[], text: string, { run, href }: HtmlRunLook): void {
  const last = runs.at(-1);
  if (last && last.run === run && last.href === href) last.text += text;
  else if (text) runs.push({ text, run, href });
}

/** Ends a block's text; undefined when there is none. A space or line break at its end is dropped. */
export function endText(runs: HtmlRun[]): HtmlRun[] | undefined {
  const last = runs.at(-1);
  if (!last) return undefined;
  last.text = last.text.replace(/[ \n]$/, '');
  // A line break alone is an empty line.
  return last.text || runs.length > 1 ? runs : [{ ...last, text: ' ' }];
}
