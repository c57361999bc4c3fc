import { seam } from '@test/seam';
import { serverWrapper } from '@test/server';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SkeletonProvider } from '@/shared/ui';
import { MenuScreen } from './MenuScreen';
import { filterMenuSettings, menuBlocks, type SideMenuItem } from './menuItem';

jest.mock('@/features/wheel-of-fortune', () => ({ WheelModal: () => null }));
jest.mock('@/entities/app-config', () => ({
  useAppConfig: () => ({ loading: false }),
  useIsExchangeEnabled: () => false,
}));

const item = (more: object): SideMenuItem => ({
  id: 'id',
  type: 'PAGE',
  enabled: true,
  devices: ['WEB', 'ALL'],
  displayFor: 'ALL',
  ...more,
});

test.each([
  [{}, true],
  [{ enabled: 'true' }, false],
  [{ devices: ['WEB'] }, false],
  [{ devices: undefined }, false],
  [{ mobileOS: 'Android' }, true],
  [{ mobileOS: 'ios' }, false],
  [{ mobileOS: 7 }, false],
  [{ displayFor: 'LOGGED_IN' }, false],
  [{ displayFor: 'NOT_LOGGED_IN' }, true],
  [{ displayFor: undefined }, false],
  [{ deeplink: 'https://orvane.test/Exchange/1' }, false],
  [{ route: 'orvane://exchange' }, false],
  [{ name: { en: 'Casino' } }, false],
])('a visitor without an exchange sees %j: %s', (more, isShown) => {
  const shown = filterMenuSettings([null, 5, 'x', item(more)], { isAuth: false, isExchangeEnabled: false });
  expect(shown).toHaveLength(isShown ? 1 : 0);
});

test('a group keeps the rows that its player may see', () => {
  const group = item({ items: [null, item({ id: 'a' }), item({ id: 'b', enabled: false })] });
  const player = { isAuth: true, isExchangeEnabled: true };
  expect(filterMenuSettings([group], player)[0]?.items).toMatchObject([{ id: 'a' }]);
  expect(filterMenuSettings({ 0: group }, player)).toEqual([]);
});

test('pages between other items share a card', () => {
  const blocks = menuBlocks(
    ['PAGE', 'NEWS', 'PAGE', 'DIVIDER', 'PAGE'].map((type, index) => item({ id: index, type })),
  );
  expect(blocks.map((block) => [block.key, 'rows' in block && block.rows.map(({ id }) => id)])).toEqual([
    ['pagelist-0', [0, 2]],
    ['DIVIDER-3', false],
    ['pagelist-1', [4]],
  ]);
});

describe('the screen', () => {
  const open = (sideMenu: () => unknown) => {
    const Server = serverWrapper('content', { sideMenuSettings: () => ({ sideMenu: sideMenu() }) });
    render(<MenuScreen />, {
      wrapper: ({ children }) => (
        <Server>
          <SkeletonProvider>{children}</SkeletonProvider>
        </Server>
      ),
    });
  };

  test('a group that has a link opens it, and only its arrow unfolds the rows', async () => {
    const rows = [item({ name: 'Slots', deeplink: '/casino/slots' })];
    open(() =>
      JSON.stringify([
        item({ id: 'casino', type: 'PAGE_TREE', name: 'Casino', deeplink: '/casino', items: rows }),
      ]),
    );
    fireEvent.press(await screen.findByText('Casino'));
    await waitFor(() => expect(seam.state.openedUrls).toEqual(['orvane://casino']));
    expect(screen.queryByText('Slots')).toBeNull();

    fireEvent.press(screen.getByTestId('menu.item.casino.arrow'));
    fireEvent.press(screen.getByText('Slots'));
    await waitFor(() => expect(seam.state.openedUrls).toContain('orvane://casino/slots'));
  });

  test('an invalid menu is reported once, however often it is read', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    open(() => '{broken');
    await waitFor(() => expect(seam.state.reports).toHaveLength(1));
    screen.rerender(<MenuScreen />);
    expect(seam.state.reports).toHaveLength(1);
  });

  test('a menu that failed to load can be retried', async () => {
    let isDown = true;
    open(() => {
      if (isDown) throw new Error('down');
      return JSON.stringify([item({ name: 'Promo' })]);
    });
    const retry = await screen.findByTestId('menu-screen.error.retry');
    isDown = false;
    fireEvent.press(retry);
    expect(await screen.findByText('Promo')).toBeTruthy();
  });
});
