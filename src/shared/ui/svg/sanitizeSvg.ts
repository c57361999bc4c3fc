const ACTIVE_ELEMENTS = /<\s*(script|style|foreignObject)\b[\s\S]*?<\s*\/\s*\1\s*>/gi;
const EVENT_HANDLERS = /\s+on[a-z]+\s*=\s*(?:"[^"]*"|'[^']*'|[^\s>"']+)/gi;
const QUOTED_COLORS = /\b(fill|stroke)\s*=\s*(["'])(.*?)\2/gi;
const BARE_COLORS = /\b(fill|stroke)\s*=\s*([^\s"'>][^\s>]*)/gi;

const recolor = (color: string): string =>
  color === 'none' || color.startsWith('url(') ? color : 'currentColor';

/** Takes out of a server's SVG what must not reach the drawing. */
export const sanitizeSvg = (markup: string): string =>
  markup.replace(ACTIVE_ELEMENTS, '').replace(EVENT_HANDLERS, '');

/** Makes every fill and stroke the current colour, so that a one-colour icon takes the tint that its caller gives. */
export const withCurrentColor = (markup: string): string =>
  markup
    .replace(QUOTED_COLORS, (_, name, quote, color) => `${name}=${quote}${recolor(color.trim())}${quote}`)
    .replace(BARE_COLORS, (_, name, color) => `${name}=${recolor(color)}`);

const IDS = /(\sid\s*=\s*["']?|url\(\s*["']?#|href\s*=\s*["']?#)/g;

/**
 * A picture refers to its gradients by names that hold for the whole page in a browser. A second drawing of it, on a
 * screen that is hidden, would leave the first without colours.
 */
export const withOwnIds = (markup: string, owner: string): string =>
  markup.replace(IDS, `$1${owner.replace(/\W/g, '')}-`);
