/** @jest-environment jsdom */
import { INJECTED_SAVE_BLOB_JS } from './saveBlobScript';

const sent: unknown[] = [];
const navigated = jest.fn();

beforeAll(() => {
  Object.assign(window, {
    ReactNativeWebView: { postMessage: (text: string) => sent.push(JSON.parse(text)) },
    open: navigated,
  });
  URL.createObjectURL = () => 'blob:https://pay.example/1';
  // As the web view does it, once after each load.
  window.eval(INJECTED_SAVE_BLOB_JS);
  window.eval(INJECTED_SAVE_BLOB_JS);
});

const link = (href: string) => Object.assign(document.createElement('a'), { href, onclick: navigated });
const PICTURE = 'data:image/png;base64,AAAA';

test.each<[string, () => unknown, unknown]>([
  ['a click by script on a picture', () => link(PICTURE).click(), PICTURE],
  ['a click event on a picture', () => link(PICTURE).dispatchEvent(new MouseEvent('click')), PICTURE],
  ['a picture in a new window', () => window.open(PICTURE), PICTURE],
  [
    'a picture made by the page',
    () => link(URL.createObjectURL(new Blob(['x'], { type: 'image/png' }))).click(),
    'data:image/png;base64,eA==',
  ],
])('%s is sent once, and the page stays', async (_how, download, data) => {
  sent.length = 0;
  navigated.mockClear();
  download();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(sent).toEqual([{ type: 'SAVE_BLOB', data }]);
  expect(navigated).not.toHaveBeenCalled();
});

test('every other link and window is the page\'s own business', () => {
  sent.length = 0;
  link('https://bank.example/').click();
  window.open('https://bank.example/');
  expect(navigated).toHaveBeenCalledTimes(2);
  expect(sent).toEqual([]);
});
