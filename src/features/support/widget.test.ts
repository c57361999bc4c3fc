import { extractWidgetBaseUrl, extractWidgetScriptUrl } from './widget';

test.each([
  ['<script src="https://a.example/w.js?b=1"></script>', 'https://a.example/w.js?b=1', 'https://a.example'],
  ["<SCRIPT SRC='//a.example:8443/w.js'></SCRIPT>", 'https://a.example:8443/w.js', 'https://a.example:8443'],
  [
    '<script src="https://a.example/w.js">init({host: "//b.example/x"})',
    'https://a.example/w.js',
    'https://b.example',
  ],
  ['<script src="https://a.example/w.js">init({host: "b"})', 'https://a.example/w.js', undefined],
  ['<script src="w.js">', undefined, undefined],
  ['<script>start({ host: "https://b.example" })</script>', undefined, 'https://b.example'],
])('%s loads %s and comes from %s', (snippet, script, base) => {
  expect(extractWidgetScriptUrl(snippet)).toBe(script);
  expect(extractWidgetBaseUrl(snippet)).toBe(base);
});
