import { AppConfig } from '@/shared/config';
import { deviceLanguageShortCode } from '@/shared/i18n';
import { toScriptLiteral } from '@/shared/lib/toScriptLiteral';
import { COLORS } from '@/shared/ui';

/** Message from the page to the application. */
export const TOP_EVENTS_CARD_CLICKED = 'TOP_EVENTS_CARD_CLICKED';
export const TOP_EVENTS_ERROR = 'TOP_EVENTS_ERROR';

export const TOP_EVENTS_HEIGHT = 146;

const LANGUAGE = deviceLanguageShortCode.toUpperCase();
const EVENT_CARD = 'custom-event-card';
const OUTCOME = 'custom-outcome';

/** Where a card leads: "/sport/EN/live/football/world/cup/a-vs-b-77". The widget's pattern has no region. */
export const buildTopEventsPluginScript = (): string => `
  function slugify(value) {
    return String(value == null ? '' : value).toLowerCase().replace(/[^a-z0-9]+/g, '-').replace(/^-|-$/g, '');
  }
  function buildSportbookEventUrl(event, language) {
    return '/sport/' + [
      language.toUpperCase(),
      slugify(event.sportService) || 'live',
      slugify(event.sportName),
      slugify(event.regionName),
      slugify(event.tournamentName),
      slugify(event.eventName) + '-' + event.eventId
    ].filter(Boolean).join('/');
  }
  var topEventsOptions = {
    urlFn: function (params) { return buildSportbookEventUrl(params.event, ${toScriptLiteral(LANGUAGE)}); },
    urlPattern: ${toScriptLiteral(`/sport/${LANGUAGE}/:sportService/:sportName/:tournamentName/:eventName-:eventId`)},
    templates: { eventCardTemplateId: '${EVENT_CARD}', outcomeTemplateId: '${OUTCOME}' }
  };`;

/** Waits for the SDK, which may load late or never, and has its widget fill the container. */
const startWidget = (): string => `
  function fail(message, error) {
    var isError = error instanceof Error;
    send('${TOP_EVENTS_ERROR}', error === undefined
      ? { message: message }
      : { message: message, error: isError ? error.message : String(error), stack: (isError && error.stack) || '' });
  }
  function create() {
    try {
      var plugin = new window.TopEventsPlugin(${toScriptLiteral({
        partnerId: AppConfig.ARDENTIX_PARTNER_ID || '1',
        dataURL: `${AppConfig.ARDENTIX_IFRAME_HOST}/api`,
        wssURL: `${AppConfig.ARDENTIX_IFRAME_HOST.replace(/^https?:\/\//, 'wss://')}/ws/connection/websocket`,
        lang: LANGUAGE,
      })});
      if (!container) return fail('Top Events Container not found');
      Promise.resolve(plugin.topEvents.create(container, topEventsOptions)).catch(failToCreate);
    } catch (error) { failToCreate(error); }
  }
  function failToCreate(error) { fail('Failed to initialize Ardentix Top Events Plugin', error || ''); }

  var checks = 0;
  (function check() {
    if (window.TopEventsPlugin) return create();
    if (checks++ === 100) return fail('Ardentix SDK failed to load within 10 seconds');
    setTimeout(check, 100);
  })();`;

/** One listener for all cards, because the widget renders them at any time. */
const HEAR_TOUCHES = `
  container.addEventListener('click', function (event) {
    var card = event.target.closest('.my-event-card');
    if (!card) return;
    event.preventDefault();
    event.stopPropagation();
    // The attribute as written: the property would resolve it against another site.
    var url = card.getAttribute('href');
    if (url) send('${TOP_EVENTS_CARD_CLICKED}', { url: url });
  });
  var pressed;
  function release() {
    if (pressed) pressed.classList.remove('pressed');
    pressed = null;
  }
  container.addEventListener('pointerdown', function (event) {
    release();
    pressed = event.target.closest('.my-outcome, .my-event-card');
    if (pressed) pressed.classList.add('pressed');
  });
  ['pointerup', 'pointercancel', 'pointerleave'].forEach(function (name) {
    container.addEventListener(name, release);
  });`;

const buildStyle = (): string => {
  const { angle, start, startPosition, end, endPosition } = COLORS.Gradient.TopMatches;
  return `
* { box-sizing: border-box; margin: 0; }
body {
  background: ${COLORS.Background.Black}; overflow: auto hidden; touch-action: pan-x;
  font: 400 12px/16px Roboto, system-ui, -apple-system, sans-serif; color: ${COLORS.Text.Primary};
}
body, .my-event-card, .my-outcome { user-select: none; -webkit-user-select: none; -webkit-touch-callout: none; }
#top-events-container, #top-events-container > div, .ardentix-top-events {
  display: flex; gap: 16px; overflow-x: auto; scrollbar-width: none;
}
#top-events-container ::-webkit-scrollbar, ::-webkit-scrollbar { display: none; }
#top-events-container { padding: 0 16px; }
#top-events-container > div { overflow: visible; }
.my-event-card, .my-outcome {
  flex-shrink: 0; -webkit-tap-highlight-color: transparent; -webkit-user-drag: none; transition: opacity 150ms;
}
.pressed { opacity: 0.7; }
.my-event-card { color: inherit; text-decoration: none; }
.card {
  display: flex; flex-direction: column; justify-content: space-between; width: 288px; height: ${TOP_EVENTS_HEIGHT}px;
  padding: 16px; border-radius: 16px; box-shadow: 0 1px 3px ${COLORS.Opacity.Black[70]};
  background: linear-gradient(${angle}, ${start} ${startPosition}, ${end} ${endPosition});
}
.tournament, .name { overflow: hidden; white-space: nowrap; text-overflow: ellipsis; }
.teams { display: grid; grid-template-columns: 1fr auto 1fr; align-items: center; gap: 8px; }
.teams :last-child { text-align: right; }
.time { color: ${COLORS.Text.Info}; }
.outcomes { display: flex; gap: 4px; }
.my-outcome {
  display: flex; flex: 1 1 0; align-items: center; justify-content: space-between; gap: 4px; min-width: 0;
  max-height: 32px; padding: 8px; border: 0; border-radius: 8px; background: ${COLORS.Background.Tag};
  color: inherit; font: inherit;
}
.odds { flex-shrink: 0; font-weight: 600; font-variant-numeric: tabular-nums; }`;
};

/** Our own page for the sportsbook's widget, which fills the templates with the featured events. */
export const getTopEventsHtml = (): string => `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<title>Top Events</title>
<style>${buildStyle()}</style>
</head>
<body>
<template id="${EVENT_CARD}">
<a class="my-event-card" href="{{eventUrl}}" draggable="false" data-testid="top-events-event-card">
  <div class="card" data-event-id="{{eventId}}">
    <div class="tournament">{{regionName}} - {{tournamentName}}</div>
    <div class="teams"><span>{{participant1}}</span><span class="time">{{startTime}}</span><span>{{participant2}}</span></div>
    <div class="outcomes">{{outcomes}}</div>
  </div>
</a>
</template>
<template id="${OUTCOME}">
<button class="my-outcome" data-odds="{{odds}}" data-testid="top-events-outcome-button">
  <span class="name">{{name}}</span><span class="odds">{{odds}}</span>
</button>
</template>
<div id="top-events-container"></div>
<script>
(function () {
  var container = document.getElementById('top-events-container');
  function send(action, data) {
    if (window.ReactNativeWebView)
      window.ReactNativeWebView.postMessage(JSON.stringify({ action: action, data: data }));
  }
  ${buildTopEventsPluginScript()}
  ${HEAR_TOUCHES}
  ${startWidget()}
})();
</script>
<script src="${AppConfig.ARDENTIX_SDK_HOST || AppConfig.ARDENTIX_IFRAME_HOST}/sdk/ardentix-sdk.umd.js"></script>
</body>
</html>`;
