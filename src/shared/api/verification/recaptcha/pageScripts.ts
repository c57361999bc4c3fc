import { toScriptLiteral } from '@/shared/lib/toScriptLiteral';

// Scripts that run inside the hidden page.

const SEND = `function send(type, fields) {
  if (!window.ReactNativeWebView) return;
  window.ReactNativeWebView.postMessage(JSON.stringify(Object.assign({ type: type }, fields)));
}`;

/**
 * Reports once whether the reCAPTCHA script can be used. It sets no time limit: a script that is still loading would
 * only start over.
 */
const startUpScript = (testMode: boolean) => `(function () {
${SEND}
var gaveUp = false;
var reasonOf = function (error) { return (error && error.message) || 'Unknown'; };

function debug(text) { if (${toScriptLiteral(testMode)}) send('DEBUG', { message: '[WebView] ' + text }); }
function giveUp(reason) {
  if (gaveUp) return;
  gaveUp = true;
  debug(reason);
  send('LOAD_ERROR', { error: 'Failed to load reCAPTCHA script. Please check your internet connection.' });
}
function initialise() {
  try {
    window.grecaptcha.ready(function () {
      if (window.grecaptcha.execute) send('READY');
      else giveUp('reCAPTCHA loaded but not fully initialized');
    });
  } catch (error) {
    giveUp('reCAPTCHA initialization failed: ' + reasonOf(error));
  }
}

window.addEventListener('error', function (event) {
  if (event.target && event.target.tagName === 'SCRIPT') giveUp('Script load error: ' + reasonOf(event));
  else if (String(event.filename).indexOf('recaptcha') >= 0) giveUp('reCAPTCHA script error: ' + reasonOf(event));
}, true);
window.addEventListener('unhandledrejection', function (event) {
  var reason = String(event.reason);
  if (/network|fetch/.test(reason)) giveUp('Network error detected: ' + reason);
});

window.captchaScriptFailed = function () { giveUp('Script onerror fired - failed to load reCAPTCHA'); };
window.captchaScriptLoaded = function () {
  debug('Script loaded');
  setTimeout(initialise, 100);
};
})();`;

export const recaptchaPage = (scriptUrl: string, siteKey: string, testMode: boolean) => `<!DOCTYPE html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>body { margin: 0; padding: 0; background: transparent; }</style>
</head>
<body>
<div id="recaptcha-container"></div>
<script>${startUpScript(testMode)}</script>
<script src="${scriptUrl}?render=${encodeURIComponent(siteKey)}"
  onload="captchaScriptLoaded()" onerror="captchaScriptFailed()"></script>
</body>
</html>`;

/** Asks a page that has loaded without a message whether it is ready. */
export const READY_CHECK = `(function () {
${SEND}
var captcha = window.grecaptcha;
if (!captcha) return;
if (captcha.execute) return send('READY');
try { captcha.ready(function () { send('READY'); }); } catch (error) {}
})(); true;`;

export const tokenRequest = (siteKey: string, action: string) => `(function () {
${SEND}
function fail(error) { send('ERROR', { error: error }); }
try {
  if (!window.grecaptcha || !window.grecaptcha.execute) return fail('reCAPTCHA not ready');
  window.grecaptcha.execute(${toScriptLiteral(siteKey)}, { action: ${toScriptLiteral(action)} }).then(function (token) {
    if (token && typeof token === 'string') send('VERIFY', { token: token });
    else fail('Invalid token received');
  }, function (error) {
    fail((error && error.message) || 'reCAPTCHA execution failed');
  });
} catch (error) {
  fail('JavaScript execution error: ' + ((error && error.message) || 'Unknown'));
}
})(); true;`;
