import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MainStackRoutes } from '@/navigation/routes';
import { CustomPageScreen } from './CustomPageScreen';
import { collapseCustomBlocksHtml } from './customPageHtml';

const server = serveFromSandbox();
const open = (route: string) =>
  renderScreen(
    {
      [MainStackRoutes.CustomPage]: CustomPageScreen,
      [MainStackRoutes.WebPage]: () => <Text>web page</Text>,
    },
    { params: { route } },
  );

test('only the blocks of editors make the page, in their order', () => {
  const sections = [
    { type: 'custom-block', sort: 3, content: 'c' },
    { type: 'faq', sort: 0, content: 'x' },
    { type: 'mobile-app-custom-block', sort: 1, content: 'a' },
    { type: 'custom-block', sort: 1, content: 'b' },
    { type: 'custom-block', sort: 2, content: null },
  ];
  expect(collapseCustomBlocksHtml(sections)).toBe('abc');
});

test('the page itself never navigates, and links open outside only after a press', async () => {
  await open('/terms');
  const page = await screen.findByTestId('customPage.page');
  const asks = (url: string, isTopFrame = true) =>
    act(async () => page.props.shouldLoad(url, isTopFrame)) as Promise<unknown>;
  expect(await asks('about:blank')).toBe(true);
  expect(await asks('https://video.example/', false)).toBe(true);

  expect(await asks('mailto:a@b.example')).toBe(false);
  expect(seam.state.openedUrls).toEqual([]);
  fireEvent(page, 'touchEnd');
  await asks('mailto:a@b.example');
  await asks('intent://x#Intent;end');
  expect(seam.state.openedUrls).toEqual(['mailto:a@b.example']);

  expect(await asks('https://partner.example/')).toBe(false);
  expect(await screen.findByText('web page')).toBeTruthy();
});

test('a page that failed to load does not count as missing', async () => {
  server.setSituation('fails:CmsCustomPage');
  await open('/terms');
  const retry = await screen.findByTestId('customPage.error.retry');
  server.setSituation('');
  fireEvent.press(retry);
  expect(await screen.findByTestId('customPage.page')).toBeTruthy();

  await screen.unmountAsync();
  await open('/nothing');
  expect(await screen.findByText('Content coming soon')).toBeTruthy();
  expect(screen.getByTestId('errorScreen.goHome.button')).toBeTruthy();
});
