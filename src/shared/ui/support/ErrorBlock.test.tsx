import { seam } from '@test/seam';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ErrorBlock } from '.';

test('a warning leads to support only where that helps', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(<ErrorBlock text="Incorrect credentials." />);
  expect(announce).toHaveBeenCalledWith('Incorrect credentials.');
  expect(screen.queryByRole('link')).toBeNull();
  screen.rerender(<ErrorBlock text="Incorrect credentials." contactSupport />);
  fireEvent.press(screen.getByRole('link', { name: 'support' }));
  expect(seam.state.chatCalls).toHaveLength(1);
});
