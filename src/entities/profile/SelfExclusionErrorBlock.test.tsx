import { render, screen } from '@testing-library/react-native';
import { SelfExclusionErrorBlock } from './SelfExclusionErrorBlock';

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
