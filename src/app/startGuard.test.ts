import { seam } from '@test/seam';
import { renderHook } from '@testing-library/react-native';
import { beginStart, useFinishedStart } from './startGuard';

const PLAYERS = ['manualTransfer', 'runningDeposit', 'searchHistory', 'unsureWithdrawal'];
const COPIES = ['tabbar.settings', 'cms.page.v2./', 'banner.settings', 'homeV2.federated.v4'];

beforeEach(() => {
  jest.useFakeTimers();
  for (const key of ['deviceId', ...PLAYERS, ...COPIES]) seam.state.stored.set(key, 'x');
});

/** Starts the application three times; gives what the third one finds on the device. */
function startThrice(live: (start: { showScreen(): void }) => void): string[] {
  for (let start = 0; start < 3; start += 1) {
    beginStart();
    const { rerender, unmount } = renderHook(useFinishedStart, { initialProps: false });
    live({ showScreen: () => rerender(true) });
    unmount();
    seam.setAppState('active');
  }
  return [...seam.state.stored.keys()].filter((key) => key !== 'unfinishedStarts');
}

test.each<[string, Parameters<typeof startThrice>[0]]>([
  ['ended before their screen', () => {}],
  ['were left at the splash, which stood for ever', () => seam.setAppState('background')],
  ['ended right behind their screen', ({ showScreen }) => showScreen()],
])(
  'starts that %s: the third one deletes stored copies, and keeps what only this device knows',
  (_, live) => {
    expect(startThrice(live)).toEqual(['deviceId', ...PLAYERS]);
  },
);

test.each<[string, Parameters<typeof startThrice>[0]]>([
  [
    'whose screen stood',
    ({ showScreen }) => {
      showScreen();
      jest.advanceTimersByTime(3_000);
    },
  ],
  [
    'that the player left soon',
    ({ showScreen }) => {
      showScreen();
      seam.setAppState('background');
    },
  ],
])('starts %s delete nothing', (_, live) => {
  expect(startThrice(live)).toEqual(['deviceId', ...PLAYERS, ...COPIES]);
});
