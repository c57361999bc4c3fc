import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { toScriptLiteral } from '../../src/shared/lib/toScriptLiteral';
import { FRAME_BRIDGE } from '../../src/shared/platform/webPage/frameBridge';

/** Scripts of the pages: plain browser files that read what they need from the page's data. */
export const browserScript = (name: string) => readFileSync(join(__dirname, `browser/${name}.js`), 'utf8');

type Page = { title: string; body: string; style?: string; script?: string; data?: unknown };

/** A page that the application embeds. The bridge gives a browser's frame what a phone's web view offers. */
export const pageMarkup = ({ title, body, style = '', script, data }: Page) => `<!doctype html>
<meta charset="utf-8">
<script>${FRAME_BRIDGE}</script>
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>${title}</title>
<style>
* { box-sizing: border-box; }
body { margin: 0; font: 15px/1.45 system-ui, sans-serif; color: #f1edff; background: #17102b; }
button, a.button { font: inherit; font-weight: 700; color: #fff; background: #7b3fe0; border: 0; border-radius: 12px; padding: 13px 20px; text-decoration: none; display: inline-block; text-align: center; cursor: pointer; }
button.quiet, a.quiet { background: #33274f; }
main { max-width: 460px; margin: 0 auto; padding: 24px 18px; }
h1 { font-size: 21px; margin: 0 0 14px; }
${style}
</style>
${body}
${data === undefined ? '' : `<script>window.DATA = ${toScriptLiteral(data)};</script>`}
${script ? `<script>${browserScript(script)}</script>` : ''}`;
