import { toScriptLiteral } from '@/shared/lib/toScriptLiteral';

/** Events from the sportsbook's page. */
export const ARDENTIX_EVENTS = {
  SIGN_UP: 'sign_up',
  SIGN_IN: 'sign_in',
  PAGE_CHANGE: 'page_change',
  OPEN_URL: 'open_url',
  ODDS_TYPE_CHANGE: 'settings:odds_type_change',
  SESSION_EXPIRED: 'session_expired',
} as const;
type EventName = (typeof ARDENTIX_EVENTS)[keyof typeof ARDENTIX_EVENTS];
export type ArdentixEvent = { action: EventName } & Record<string, unknown>;

/** Commands to the page. */
export const ARDENTIX_COMMANDS = {
  SET_CURRENCY: 'set_currency',
  SET_LANG: 'set_lang',
  REDIRECT: 'redirect',
  SETTINGS_SET_ODDS_TYPE: 'settings:set_odds_type',
} as const;

type Payloads = {
  set_currency: { currency: string };
  set_lang: { lang: string };
  redirect: { url: string };
  'settings:set_odds_type': { value: string };
};

/** The page posts its events to its own window, as on a website. Messages of frames inside it are ignored. */
export const buildInjectedBridge = (): string => `(function () {
  window.addEventListener('message', function (event) {
    var data = event.data;
    if (event.source !== window || !data || typeof data.action !== 'string') return;
    window.ReactNativeWebView.postMessage(JSON.stringify(data));
  });
})();
true;`;

export const buildInjectCommand = <Name extends keyof Payloads>(
  command: Name,
  payload: Payloads[Name],
): string => `window.postMessage(${toScriptLiteral({ command, payload })}, '*'); true;`;

/** The sportsbook's event in a message; undefined for any other message. */
export function readArdentixEvent(data: string): ArdentixEvent | undefined {
  const message: { action?: unknown } | null = JSON.parse(data);
  const isKnown = Object.values(ARDENTIX_EVENTS).some((name) => name === message?.action);
  return isKnown ? (message as ArdentixEvent) : undefined;
}
