/**
 * Gives pages in a browser's frame what a phone's web view offers: `ReactNativeWebView.postMessage`, injected
 * scripts, and events for navigations, since a frame of another origin can't be asked for its address. It must be the
 * page's first script. Inline pages get it automatically and the sandbox's pages load it; pages of others work
 * without it but send no events.
 *
 * The frame's name carries the scripts to inject, because that is all a page can read before its parent answers.
 */
export const FRAME_BRIDGE = `(() => {
  if (parent === window || window.ReactNativeWebView) return;
  let scripts = {};
  try { scripts = JSON.parse(window.name) || {}; } catch {}
  const tell = (event, detail) => parent.postMessage({ webPage: event, ...detail }, '*');
  const run = (script) => { if (typeof script === 'string') (0, eval)(script); };
  window.ReactNativeWebView = { postMessage: (data) => tell('message', { data: String(data), url: location.href }) };

  const [entry] = performance.getEntriesByType('navigation');
  tell('start', { url: location.href, status: entry?.responseStatus || 200 });
  run(scripts.before);
  addEventListener('load', () => { run(scripts.after); tell('end', {}); });

  let allowed;
  const ask = (url, isWindow) => tell('ask', { url: new URL(url, document.baseURI).href, isWindow });
  window.open = (url) => { if (url) ask(url, true); return null; };
  // A page without an origin of its own is not notified of navigations, only of the click. Frames inside it are
  // ignored.
  const isDeaf = origin === 'null' && parent === top;
  const leavesPage = ({ href }) => href.split('#')[0] !== location.href.split('#')[0];
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || link.download || event.defaultPrevented) return;
    const isWindow = !!link.target && link.target !== '_self';
    if (!isWindow && !(isDeaf && leavesPage(link))) return;
    event.preventDefault();
    ask(link.href, isWindow);
  });
  window.navigation?.addEventListener('navigate', (event) => {
    const { url, sameDocument } = event.destination;
    if (sameDocument) return tell('move', { url });
    if (url === allowed || !event.cancelable || event.formData || event.downloadRequest !== null) return;
    if (event.navigationType === 'reload' || event.navigationType === 'traverse') return;
    event.preventDefault();
    ask(url, false);
  });
  addEventListener('message', ({ source, data }) => {
    if (source !== parent) return;
    if (data?.webPage === 'load') location.assign((allowed = data.url));
    if (data?.webPage === 'run') run(data.script);
    if (data?.webPage === 'back') history.back();
    if (data?.webPage === 'reload') location.reload();
  });
})();`;

/** An inline page with the bridge as its first script and relative addresses resolved against `baseUrl`. */
export function bridged(html: string, baseUrl?: string): string {
  const doctype = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? '';
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">` : '';
  return `${doctype}${base}<script>${FRAME_BRIDGE}</script>${html.slice(doctype.length)}`;
}
