import { seam } from '@test/seam';
import { renderHook } from '@testing-library/react-native';
import { beginStart, useFinishedStart } from './startGuard';

test('a third start does without stored answers when two before it did not last', () => {
  jest.useFakeTimers();
  const stored = () => [...seam.state.stored.keys()].filter((key) => key !== 'unfinishedStarts');
  for (const key of ['deviceId', 'tabbar.settings', 'cms.page.v2./', 'banner.settings'])
    seam.state.stored.set(key, 'x');
  beginStart();
  renderHook(() => useFinishedStart(true));
  jest.advanceTimersByTime(3_000);
  for (let start = 0; start < 2; start += 1) beginStart();
  expect(stored()).toHaveLength(4);
  beginStart();
  expect(stored()).toEqual(['deviceId']);
});
