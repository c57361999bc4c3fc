const ACTIVE_ELEMENTS = /<\s*(script|style|foreignObject)\b[\s\S]*?<\s*\/\s*\1\s*>/gi;
const EVENT_HANDLERS = /\s+on[a-z]+\s*=\s*(?:"[^"]*"|'[^']*'|[^\s>"']+)/gi;
const QUOTED_COLORS = /\b(fill|stroke)\s*=\s*(["'])(.*?)\2/gi;
const BARE_COLORS = /\b(fill|stroke)\s*=\s*([^\s"'>][^\s>]*)/gi;

const recolor = (color: string): string =>
  color === 'none' || color.startsWith('url(') ? color : 'currentColor';

/** Removes everything from a server's SVG that must not be rendered. */
export const sanitizeSvg = (markup: string): string =>
  markup.replace(ACTIVE_ELEMENTS, '').replace(EVENT_HANDLERS, '');

/** Sets every fill and stroke to the current colour, so that a one-colour icon takes its caller's tint. */
export const withCurrentColor = (markup: string): string =>
  markup
    .replace(QUOTED_COLORS, (_, name, quote, color) => `${name}=${quote}${recolor(color.trim())}${quote}`)
    .replace(BARE_COLORS, (_, name, color) => `${name}=${recolor(color)}`);

const IDS = /(\sid\s*=\s*["']?|url\(\s*["']?#|href\s*=\s*["']?#)/g;

/**
 * Makes gradient ids unique. In a browser they are global to the page: a second drawing on a hidden screen would
 * leave the first one without colours.
 */
export const withOwnIds = (markup: string, owner: string): string =>
  markup.replace(IDS, `$1${owner.replace(/\W/g, '')}-`);
