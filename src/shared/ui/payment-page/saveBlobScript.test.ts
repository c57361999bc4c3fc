/** @jest-environment jsdom */
import { INJECTED_SAVE_BLOB_JS } from './saveBlobScript';

// A separate frame, as in the web view: the test's own window has the phone's globals.
const frame = document.createElement('iframe');
document.body.append(frame);
const page = frame.contentWindow as Window & typeof globalThis;

const sent: unknown[] = [];
const navigated = jest.fn();

beforeAll(() => {
  Object.assign(page, {
    ReactNativeWebView: { postMessage: (text: string) => sent.push(JSON.parse(text)) },
    open: navigated,
  });
  page.URL.createObjectURL = () => 'blob:https://pay.example/1';
  // The web view runs it after each load, twice at times.
  page.eval(INJECTED_SAVE_BLOB_JS);
  page.eval(INJECTED_SAVE_BLOB_JS);
});

const link = (href: string) => Object.assign(page.document.createElement('a'), { href, onclick: navigated });
const PICTURE = 'data:image/png;base64,AAAA';

test.each<[string, () => unknown, unknown]>([
  ['a click by script on a picture', () => link(PICTURE).click(), PICTURE],
  ['a click event on a picture', () => link(PICTURE).dispatchEvent(new page.MouseEvent('click')), PICTURE],
  ['a picture in a new window', () => page.open(PICTURE), PICTURE],
  [
    'a picture made by the page',
    () => link(page.URL.createObjectURL(new page.Blob(['x'], { type: 'image/png' }))).click(),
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

test('every other link and window is left to the page', () => {
  sent.length = 0;
  link('https://bank.example/').click();
  page.open('https://bank.example/');
  expect(navigated).toHaveBeenCalledTimes(2);
  expect(sent).toEqual([]);
});
