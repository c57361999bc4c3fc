import { act, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('a final button takes no touch while a double press may still be under way', () => {
  jest.useFakeTimers();
  render(<Button title="Give up" isFinal testID="final" />);
  const untouchable = { pointerEvents: 'none' } as const;
  expect(screen.getByTestId('final')).toHaveStyle(untouchable);
  act(() => void jest.advanceTimersByTime(400));
  expect(screen.getByTestId('final')).not.toHaveStyle(untouchable);
});
