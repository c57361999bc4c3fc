import { seam } from '@test/seam';
import { act, render, screen } from '@testing-library/react-native';
import { SvgXml } from 'react-native-svg';
import { SvgUriColored } from './SvgUriColored';
import { prefetchSvg } from './svgCache';

const onLoad = jest.fn();
const onError = jest.fn();
let answers: Array<(response: Partial<Response>) => void>;

const picture = (uri: string) => (
  <SvgUriColored uri={uri} testID="icon" onLoad={() => onLoad(uri)} onError={onError} />
);
const svg = { ok: true, text: async () => '<svg><path d="M0 0"/></svg>' };
const settle = () => act(async () => {});
const answer = async (response: Partial<Response>) => {
  await settle();
  answers.shift()?.(response);
  await settle();
};

beforeEach(() => {
  jest.clearAllMocks();
  answers = [];
  globalThis.fetch = jest.fn(() => new Promise((resolve) => answers.push(resolve as never)));
});

test('a picture is downloaded once, and the next drawing has it at once', async () => {
  const { unmount } = render(picture('https://cdn/a.svg'));
  expect(screen.queryByTestId('icon')).toBeNull();
  await answer(svg);
  expect(onLoad).toHaveBeenCalledTimes(1);
  unmount();

  render(picture('https://cdn/a.svg'));
  expect(screen.getByTestId('icon')).toBeTruthy();
  await settle();
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(onLoad).toHaveBeenCalledTimes(2);
});

test('a picture that was drawn in a tint still has its own colours', async () => {
  const markup = '<svg><path fill="red" d="M0 0"/></svg>';
  render(<SvgUriColored uri="https://cdn/tinted.svg" color="blue" />);
  await answer({ ok: true, text: async () => markup });
  expect(screen.UNSAFE_getByType(SvgXml).props).toMatchObject({ xml: markup.replace('red', 'currentColor') });
  screen.rerender(<SvgUriColored uri="https://cdn/tinted.svg" color="blue" preserveColors />);
  expect(screen.UNSAFE_getByType(SvgXml).props).toMatchObject({ xml: markup, color: undefined });
});

test('rendering waits for the prefetch of its picture', async () => {
  void prefetchSvg('https://cdn/b.svg');
  void prefetchSvg('https://cdn/b.svg');
  render(picture('https://cdn/b.svg'));
  await answer(svg);
  expect(screen.getByTestId('icon')).toBeTruthy();
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('a failed download is reported, rejects the caller and is retried by the next rendering', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { unmount } = render(picture('https://cdn/c.svg'));
  await answer({ ok: false, status: 404 });
  expect(onError).toHaveBeenCalledWith(new Error('SVG load failed'));
  expect(seam.state.reports).toMatchObject([{ error: new Error('Failed to fetch SVG: 404') }]);
  unmount();
  render(picture('https://cdn/c.svg'));
  await settle();
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('the answer for a previous address changes nothing', async () => {
  render(picture('https://cdn/d.svg'));
  await settle();
  screen.rerender(picture('https://cdn/e.svg'));
  await settle();
  await answer(svg);
  expect(screen.queryByTestId('icon')).toBeNull();
  await answer(svg);
  expect(onLoad.mock.calls).toEqual([['https://cdn/e.svg']]);
});
