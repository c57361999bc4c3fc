import { act, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('a guarded button takes no touch while a double press may still be under way', () => {
  jest.useFakeTimers();
  render(<Button title="Give up" isGuarded testID="button" />);
  const untouchable = { pointerEvents: 'none' } as const;
  expect(screen.getByTestId('button')).toHaveStyle(untouchable);
  act(() => void jest.advanceTimersByTime(400));
  expect(screen.getByTestId('button')).not.toHaveStyle(untouchable);
});
