import { toScriptLiteral } from '@/shared/lib/toScriptLiteral';
import { getWebOrigin } from '@/shared/lib/urls';

/** Gives the wrapper page a secure origin; nothing is requested from it. */
export const EXCHANGE_FRAME_BASE_URL = 'https://localhost/';
export const EXCHANGE_FRAME_NAVIGATE = 'navigate';

/**
 * Our own page around the exchange, which reports its navigation to the parent window. Only messages of the exchange
 * itself are passed on, not those of frames inside it or of other origins.
 */
export const buildExchangeFrameHtml = (frameUrl: string): string => `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<style>
html, body { margin: 0; height: 100%; background: transparent; }
iframe { position: fixed; top: 0; left: 0; width: 100%; height: 100%; border: 0; }
</style>
</head>
<body>
<iframe id="exchange-frame" allow="fullscreen" allowfullscreen></iframe>
<script>
(function () {
  var frame = document.getElementById('exchange-frame');
  var origin = ${toScriptLiteral(getWebOrigin(frameUrl) ?? '')};
  window.addEventListener('message', function (event) {
    var data = event.data;
    if (event.source !== frame.contentWindow || (origin && event.origin !== origin)) return;
    if (!data || typeof data !== 'object' || data.type !== '${EXCHANGE_FRAME_NAVIGATE}') return;
    try { window.ReactNativeWebView.postMessage(JSON.stringify(data)); } catch (error) {}
  });
  frame.src = ${toScriptLiteral(frameUrl)};
})();
</script>
</body>
</html>`;

/** The address to which the exchange navigates; undefined for any other message. */
export function readExchangeNavigation(data: string): string | undefined {
  try {
    const { type, url } = JSON.parse(data) ?? {};
    return type === EXCHANGE_FRAME_NAVIGATE && typeof url === 'string' ? url : undefined;
  } catch {
    return undefined;
  }
}
