import { act, renderHook } from '@testing-library/react-native';
import { useTermsAgreement } from './useTermsAgreement';

test.each([
  ['not known yet', undefined, true],
  ['none', '', false],
  ['an empty paragraph', '<p> \n</p>', false],
  ['a paragraph that shows nothing', '<p>&nbsp;</p>', false],
  ['words', '<p>I agree</p>', true],
  ['a sign that is no tag', 'a < b', true],
])('terms: %s', (_, terms, isBlocking) => {
  const { result } = renderHook(() => useTermsAgreement(terms));
  expect(result.current.isTermsBlocking).toBe(isBlocking);
});

test('consent ends the block, and with it the reminder', () => {
  const { result } = renderHook(() => useTermsAgreement('<p>I agree</p>'));
  act(() => result.current.remindOfTerms());
  expect(result.current.isTermsMissed).toBe(true);
  act(() => result.current.setTermsAccepted(true));
  expect(result.current).toMatchObject({ isTermsBlocking: false, isTermsMissed: false });
});
