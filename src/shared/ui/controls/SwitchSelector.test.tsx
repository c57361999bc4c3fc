import { fireEvent, render, screen } from '@testing-library/react-native';
import { SwitchSelector } from './SwitchSelector';

const options = (...values: string[]) => values.map((value) => ({ value, title: value }));

test.each([false, true])(
  'only a press on another option changes the choice (scrollable: %s)',
  (scrollable) => {
    const onChange = jest.fn();
    const view = (states: ReturnType<typeof options>) => (
      <SwitchSelector states={states} onChange={onChange} initialStateIndex={1} scrollable={scrollable} />
    );
    render(view(options('a', 'b', 'c')));
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('b');
    fireEvent.press(screen.getByText('b'));
    screen.rerender(view(options('b', 'd')));
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('b');
    expect(onChange).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('d'));
    expect(onChange.mock.calls).toEqual([['d']]);
  },
);
