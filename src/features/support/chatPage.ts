/** Messages from the chat page to the application. */
export const CHAT_READY_MESSAGE = 'chat:ready';
export const CHAT_ERROR_MESSAGE = 'chat:error';
export const CHAT_CLOSED_MESSAGE = 'chat:closed';

/** How long the page waits for the widget to open. */
export const WIDGET_WAIT_TIMEOUT_MS = 10_000;
const POLL_INTERVAL_MS = 200;

/**
 * Runs in the page, after the support desk's own HTML. Two kinds of widget are known: a messenger (`fcWidget`) and a
 * help widget (`fdWidget`), which starts itself when the page has loaded and must not be started twice.
 */
export const OPEN_WIDGET = `(function () {
  var startedAt = Date.now();
  var widget, isReady;

  function send(message) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
  }
  function ready() {
    if (!isReady) send('${CHAT_READY_MESSAGE}');
    isReady = true;
  }
  function find() {
    var messenger = window.fcWidget, help = window.fdWidget;
    if (messenger && messenger.open) return messenger;
    if (help && help.open && help.isInitialized && help.isInitialized()) return help;
  }
  function attempt(step) {
    try { step(); } catch (error) {}
  }
  function open() {
    attempt(function () {
      if (!widget.on) return;
      widget.on('widget:closed', function () { send('${CHAT_CLOSED_MESSAGE}'); });
      widget.on('widget:opened', ready);
    });
    attempt(function () { widget.open(); });
  }
  function isOpen() {
    var frame = document.getElementById('fd_frame');
    if (frame && frame.classList.contains('fd-open')) return true;
    return !!widget && widget === window.fcWidget && !!widget.isOpen && widget.isOpen();
  }
  function poll() {
    if (isReady) return;
    if (!widget) {
      widget = find();
      if (widget) open();
    }
    if (isOpen()) return ready();
    if (Date.now() - startedAt > ${WIDGET_WAIT_TIMEOUT_MS}) return send('${CHAT_ERROR_MESSAGE}');
    setTimeout(poll, ${POLL_INTERVAL_MS});
  }

  if (document.readyState === 'complete' && typeof window.initiateCall === 'function')
    attempt(window.initiateCall);
  poll();
})();`;

/** A page of our own around the support desk's HTML, in the application's colour and without the widget's launcher. */
export const buildChatHtml = (snippet: string, backgroundColor: string): string => `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
* { box-sizing: border-box; }
html, body { margin: 0; height: 100%; background: ${backgroundColor}; }
#fd_frame:not(.fd-open) { display: none !important; }
</style>
<script>window.fcWidgetMessengerConfig = { config: { headerProperty: { hideChatButton: true } } };</script>
</head>
<body>
${snippet}
<script>${OPEN_WIDGET}</script>
</body>
</html>`;
