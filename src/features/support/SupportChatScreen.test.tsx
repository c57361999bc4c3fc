import { NavigationContainer } from '@react-navigation/native';
import { seam } from '@test/seam';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SupportChatScreen } from '.';

const snippet = '<script src="https://desk.example/widget.js"></script>';
const mockConfig = {
  config: { zendeskScript: '' } as object | undefined,
  loading: false,
  refetch: jest.fn(),
};
jest.mock('@/entities/app-config', () => ({ useAppConfig: () => mockConfig }));

const reach = jest.fn();
const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const page = () => screen.getByTestId('supportChat.page');
const say = (data: string) => fireEvent(page(), 'message', { data, url: 'https://desk.example' });
const state = () => {
  if (screen.queryByText('Failed to load chat')) return 'error';
  return screen.UNSAFE_queryByType(require('react-native').ActivityIndicator) ? 'loading' : 'ready';
};

async function open() {
  render(
    <NavigationContainer>
      <SupportChatScreen />
    </NavigationContainer>,
  );
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  reach.mockReset().mockResolvedValue(new Response(null, { status: 404 }));
  globalThis.fetch = reach;
  Object.assign(mockConfig, { config: { zendeskScript: snippet }, loading: false });
  mockConfig.refetch.mockReset().mockResolvedValue({});
});

test('the chat shows when it says that it is ready, and a lost network does not take it away', async () => {
  await open();
  expect(state()).toBe('loading');
  say('chat:ready');
  seam.state.network = { isConnected: false, isInternetReachable: false };
  for (const listener of seam.state.networkListeners) act(() => listener(seam.state.network));
  await settle(60_000);
  expect(state()).toBe('ready');
  fireEvent(page(), 'processLost');
  expect(state()).toBe('error');
});

test('a host that is slow to answer still brings the chat', async () => {
  reach.mockReturnValue(new Promise(() => {}));
  await open();
  await settle(12_000);
  expect(state()).toBe('loading');
  say('chat:ready');
  expect(state()).toBe('ready');
});

test('a new attempt loads a new page', async () => {
  await open();
  say('chat:error');
  expect(state()).toBe('error');
  fireEvent.press(screen.getByText('Try again'));
  expect(state()).toBe('loading');
  say('chat:ready');
  expect(state()).toBe('ready');
});

test.each([
  ['a host that refuses the connection', () => reach.mockRejectedValue(new TypeError('unreachable')), 0],
  ['a host that never answers', () => reach.mockReturnValue(new Promise(() => {})), 19_000],
  ['a device without a network', () => Object.assign(seam.state, { network: { isConnected: false } }), 0],
  ['a page that stays silent', () => {}, 15_000],
  ['a server that has no chat', () => Object.assign(mockConfig, { config: undefined }), 0],
])('%s ends in a failure that can be tried again', async (_, arrange, ms) => {
  arrange();
  await open();
  await settle(ms);
  expect(state()).toBe('error');
});

test('links that lead out of the chat open outside, and the chat stays', async () => {
  await open();
  const { shouldLoad } = page().props;
  for (const [url, isTopFrame, isLoaded] of [
    ['https://desk.example/', true, true],
    ['https://desk.example/#a', true, true],
    ['about:blank', true, true],
    ['https://desk.example/chat', false, true],
    ['tel:+1', false, false],
    ['mailto:a@b.example', true, false],
    ['https://bank.example/', true, false],
  ]) {
    expect(shouldLoad(url, isTopFrame)).toBe(isLoaded);
    await settle();
  }
  fireEvent(page(), 'openWindow', 'https://other.example/');
  await settle();
  expect(seam.state.openedUrls).toEqual([
    'tel:+1',
    'mailto:a@b.example',
    'https://bank.example/',
    'https://other.example/',
  ]);
});
