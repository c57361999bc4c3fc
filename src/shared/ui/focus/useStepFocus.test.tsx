import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Screen, ScreenLayout } from '../screen';

jest.mock('@/navigation/routes', () => ({ useGoBack: () => () => {} }));

test('the focus moves to the title of the next step, whether or not it has a screen of its own', () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const show = (step: string | undefined, key: string) => (
    <ScreenLayout>
      <Screen key={key} header={{ title: 'Verification' }} step={step} />
    </ScreenLayout>
  );
  const { rerender } = render(show(undefined, 'form'));
  // The same step, rendered again.
  rerender(show(undefined, 'loaded form'));
  expect(focus).not.toHaveBeenCalled();

  rerender(show('code', 'code'));
  expect(focus).toHaveBeenCalledTimes(1);
  rerender(show('done', 'code'));
  expect(focus).toHaveBeenCalledTimes(2);
  expect(focus).toHaveBeenLastCalledWith(expect.anything(), 'focus');
});

test('the arrow goes back at once on a new step, and after a moment on the one that was left for it', () => {
  jest.useFakeTimers();
  const goBack = jest.fn();
  const show = (step: string) => (
    <ScreenLayout>
      <Screen key={step} header={{ goBack }} step={step} />
    </ScreenLayout>
  );
  const pressBack = () => fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  const { rerender } = render(show('form'));
  rerender(show('code'));
  pressBack();
  expect(goBack).toHaveBeenCalledTimes(1);

  rerender(show('form'));
  pressBack();
  expect(goBack).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(400);
  pressBack();
  expect(goBack).toHaveBeenCalledTimes(2);
});
