import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { RecaptchaHandle } from './hiddenPage';
import { ReCaptchaV3 } from './ReCaptchaV3';

test.each([
  ['', false, true],
  ['about:blank', true, true],
  ['https://site.example', true, true],
  ['https://site.example/', true, true],
  ['https://site.example/deposit', false, true],
  ['https://site.example.evil.example/', false, false],
  ['http://site.example/', false, false],
  ['data:text/html,x', false, false],
  ['nonsense', false, false],
])('"%s": the page may load it: %s, its messages count: %s', async (url, mayLoad, counts) => {
  const handle = createRef<RecaptchaHandle>();
  await render(<ReCaptchaV3 ref={handle} siteKey="key" baseUrl="https://site.example" />);
  const page = screen.root;
  await fireEvent(page, 'loadStart');

  expect(page.props.shouldLoad(url, true)).toBe(mayLoad);
  // Frames in the page may load anything.
  expect(page.props.shouldLoad(url, false)).toBe(true);
  await act(() => page.props.onMessage({ data: '{"type":"READY"}', url }));
  expect(handle.current?.isReady()).toBe(counts);
});
