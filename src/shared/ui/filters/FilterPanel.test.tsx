import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FilterPanel, type FilterPanelHandle } from './FilterPanel';
import type { FilterOption } from './filterOptions';

const [pending, failed, declined] = ['pending', 'failed', 'declined'].map((value) => ({
  value,
  title: value,
})) as [FilterOption, FilterOption, FilterOption];

const onConfirm = jest.fn();
const sheet = createRef<FilterPanelHandle>();
const press = (name: string) => fireEvent.press(screen.getByTestId(`sheet.${name}`));
const turnDayTo = (day: number) => {
  const wheel = screen.getByTestId('sheet.calendar.calendar.container.date.picker.day');
  fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { y: (day - 1) * 40 } } });
  act(() => jest.advanceTimersByTime(200));
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2025, 2, 10, 15) });
  onConfirm.mockClear();
  render(
    <FilterPanel
      ref={sheet}
      filters={[pending, failed, declined]}
      withAllFilter
      onConfirm={onConfirm}
      onClose={() => {}}
      testID="sheet"
    />,
  );
});

test('options are applied by the button, and removed one by one by their chips', () => {
  press('filters.item.declined.checkbox');
  press('filters.item.pending.checkbox');
  expect(onConfirm).not.toHaveBeenCalled();
  press('apply.button');
  expect(onConfirm).toHaveBeenLastCalledWith('', '', [declined, pending]);
  // A tick that was not applied is ignored.
  press('filters.item.failed.checkbox');
  // Screens create their options at each render.
  act(() => sheet.current?.closeFilter({ ...declined }));
  expect(onConfirm).toHaveBeenLastCalledWith('', '', [pending]);
  press('filters.item.failed.checkbox');

  press('filters.all.checkbox');
  press('apply.button');
  expect(onConfirm).toHaveBeenLastCalledWith('', '', [pending, failed, declined]);
  press('filters.all.checkbox');
  press('apply.button');
  expect(onConfirm).toHaveBeenLastCalledWith('', '', []);
});

test('days are applied in the local time zone, and cleared without applying', () => {
  press('calendar.to.picker.button');
  turnDayTo(20);
  press('apply.button');
  expect(onConfirm).toHaveBeenLastCalledWith('', '2025-03-20', []);
  turnDayTo(5);
  press('apply.button');
  expect(onConfirm).toHaveBeenLastCalledWith('2025-03-05', '2025-03-05', []);

  act(() => sheet.current?.clearCalendar());
  expect(onConfirm).toHaveBeenCalledTimes(2);
  press('apply.button');
  expect(onConfirm).toHaveBeenLastCalledWith('', '', []);
});
