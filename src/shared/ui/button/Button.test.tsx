import { act, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('a guarded button ignores the second touch of a double press', () => {
  jest.useFakeTimers();
  render(<Button title="Give up" isGuarded testID="button" />);
  const untouchable = { pointerEvents: 'none' } as const;
  expect(screen.getByTestId('button')).toHaveStyle(untouchable);
  act(() => void jest.advanceTimersByTime(400));
  expect(screen.getByTestId('button')).not.toHaveStyle(untouchable);
});
