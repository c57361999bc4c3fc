import { seam } from '@test/seam';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ErrorBlock, SelfExclusionErrorBlock } from '.';

test.each([
  [null, null],
  [{}, null],
  [{ excludedUntil: '2030-05-07' }, '07.05.2030'],
  [{ excludedUntil: 'soon' }, 'soon'],
  [{ excludedUntil: '2030-05-07', permanent: 'yes' }, '07.05.2030'],
  [{ excludedUntil: '2030-05-07', permanent: true }, 'Permanent'],
])('an exclusion with %j ends: %s', (details, end) => {
  render(<SelfExclusionErrorBlock details={details} />);
  expect(screen.getByText(/currently under self-exclusion/)).toBeTruthy();
  const label = /Your access will be restored on: /;
  if (end) expect(screen.getByText(label)).toHaveTextContent(new RegExp(`on: ${end}`));
  else expect(screen.queryByText(label)).toBeNull();
});

test('a warning leads to support only where that helps', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(<ErrorBlock text="Incorrect credentials." />);
  expect(announce).toHaveBeenCalledWith('Incorrect credentials.');
  expect(screen.queryByRole('link')).toBeNull();
  screen.rerender(<ErrorBlock text="Incorrect credentials." contactSupport />);
  fireEvent.press(screen.getByRole('link', { name: 'support' }));
  expect(seam.state.chatCalls).toHaveLength(1);
});
