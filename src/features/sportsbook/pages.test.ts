import { toScriptLiteral } from '@/shared/lib/toScriptLiteral';
import { buildExchangeFrameHtml, readExchangeNavigation } from './exchange/exchangeFrame';
import { buildTopEventsPluginScript } from './top-events/topEventsPage';

test('a value in a script can end neither the script nor its line, and keeps its text', () => {
  const text = '</script><!-- "\u2028\u2029\\';
  const literal = toScriptLiteral({ text });
  expect(literal).not.toMatch(/[<\u2028\u2029]/);
  expect(JSON.parse(literal)).toEqual({ text });
});

const event = {
  sportName: 'Ice Hockey',
  regionName: 'World',
  tournamentName: 'Cup 2025',
  eventName: 'A vs B',
  eventId: 77,
};
test.each([
  [event, '/sport/EN/live/ice-hockey/world/cup-2025/a-vs-b-77'],
  [
    { ...event, sportService: 'Prematch', regionName: null },
    '/sport/EN/prematch/ice-hockey/cup-2025/a-vs-b-77',
  ],
])('the card of %j leads to %s', (shown, url) => {
  const { urlFn } = new Function(`${buildTopEventsPluginScript()}; return topEventsOptions;`)();
  expect(urlFn({ event: shown })).toBe(url);
});

/** Runs the page's own script with a window that takes messages. */
function openFrame(frameUrl: string) {
  const [, script = ''] = /<script>([\s\S]*)<\/script>/.exec(buildExchangeFrameHtml(frameUrl)) ?? [];
  const frame = { contentWindow: {}, src: '' };
  const passed: string[] = [];
  let listen: (event: object) => void = () => {};
  const window = {
    addEventListener(_: string, listener: typeof listen) {
      listen = listener;
    },
    ReactNativeWebView: { postMessage: (text: string) => void passed.push(text) },
  };
  new Function('window', 'document', script)(window, { getElementById: () => frame });
  return { frame, passed, post: (message: object) => listen({ source: frame.contentWindow, ...message }) };
}

test('only the exchange’s own messages are passed on', () => {
  const url = 'https://exchange.example/play?seat=</script>';
  const { frame, passed, post } = openFrame(url);
  expect(frame.src).toBe(url);
  const origin = 'https://exchange.example';
  const data = { type: 'navigate', url: '/deposit' };
  post({ origin, data });
  post({ origin, data, source: {} });
  post({ origin: 'https://evil.example', data });
  post({ origin, data: JSON.stringify(data) });
  post({ origin, data: { ...data, type: 'resize' } });
  post({ origin, data: null });
  expect(passed.map(readExchangeNavigation)).toEqual(['/deposit']);
});
