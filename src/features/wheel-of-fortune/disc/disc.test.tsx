import { act, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import type { WheelSector } from '../model';
import { layOutLabel, sectorPath } from './drawing';
import { sectorAtPointer, settleRotation } from './rotation';
import { WheelDisc } from './WheelDisc';

jest.mock('./WheelHub', () => ({ WheelHub: () => null }));

test('the disc stops on its sector after four to five turns, from any start', () => {
  for (const count of [1, 2, 4, 7, 16])
    for (let target = 0; target < count; target++)
      for (const start of [0, 10, 179.9, 350]) {
        const end = settleRotation(start, target, count);
        expect(sectorAtPointer(end, count)).toBe(target);
        expect(Math.floor((end - start) / 360)).toBe(4 + Number(end - start === 1_800));
      }
});

test.each([
  ['₹500', 8, ['₹500'], 7],
  ['100 free spins!', 8, ['100 free', 'spins!'], 7],
  ['20 free spins on Book of Golden Sands', 4, ['20 free', 'spins on', 'Book of', 'Golden', 'Sands'], 8],
  ['20 free spins on Book of Golden Sands', 16, ['20 free spins on', 'Book of Golden Sands'], 4.1],
  ['Donaudampfschifffahrtsgesellschaft', 8, ['Donaudampfschifffahrtsgesellschaft'], 4],
  ['', 8, [''], 7],
])('the label %p on one of %i sectors', (label, count, lines, size) => {
  const layout = layOutLabel(label, count);
  expect(layout).toEqual({ lines, size: expect.closeTo(size, 1) });
});

test('one sector alone is a whole disc, two are halves', () => {
  expect(sectorPath(0, 1)).toBe('M 100 1 A 99 99 0 1 1 99.99 1 Z');
  expect(sectorPath(0, 2)).toMatch(/^M 100 100 L 1 .* A 99 99 0 0 1 199 /);
});

test('the disc turns until the sector is known, stops on it and reports that once', async () => {
  jest.useFakeTimers();
  const onSettled = jest.fn();
  const sectors = Array.from({ length: 6 }, (_, index) => ({ id: String(index) }) as WheelSector);
  const disc = (targetSectorIndex?: number) => (
    <WheelDisc {...{ sectors, size: 300, spinning: true, targetSectorIndex, durationMs: 2_000, onSettled }} />
  );
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const angle = () => {
    const style = getAnimatedStyle(screen.getByTestId('wheel-disc-sectors'));
    return Number.parseFloat(JSON.stringify(style).split('"rotate":"')[1] ?? '');
  };

  render(disc());
  await pass(1_000);
  const turning = angle();
  await pass(100);
  expect(angle()).not.toBe(turning);
  screen.rerender(disc(4));
  await pass(1_900);
  expect(onSettled).not.toHaveBeenCalled();
  await pass(300);
  expect(onSettled).toHaveBeenCalledTimes(1);
  expect(sectorAtPointer(angle(), 6)).toBe(4);
});
