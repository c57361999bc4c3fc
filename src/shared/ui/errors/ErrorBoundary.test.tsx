import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SessionExpiredError } from '@/shared/api/authErrors';
import { askAgain } from '@/shared/lib/askAgain';
import { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';

let thrown: { value: unknown } | undefined;

function Child() {
  if (thrown) throw thrown.value;
  return <Text>content</Text>;
}

const onError = jest.fn();

const boundary = (resetKeys?: ErrorBoundaryProps['resetKeys']) => (
  <ErrorBoundary
    onError={onError}
    resetKeys={resetKeys}
    fallback={(error, retry) => <Text onPress={retry}>{`failed: ${error}`}</Text>}
  >
    <Child />
  </ErrorBoundary>
);

beforeEach(() => {
  thrown = { value: 'no data' };
  onError.mockClear();
  // React reports caught errors to the console.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('retry remounts the children, and a lasting failure is reported again', () => {
  render(boundary());
  fireEvent.press(screen.getByText('failed: no data'));
  expect(onError).toHaveBeenCalledTimes(2);

  thrown = undefined;
  fireEvent.press(screen.getByText('failed: no data'));
  expect(screen.getByText('content')).toBeTruthy();
});

test('a thrown null is a failure like any other', () => {
  thrown = { value: null };
  render(boundary());
  expect(screen.getByText('failed: null')).toBeTruthy();
});

test.each<[string, ErrorBoundaryProps['resetKeys'], ErrorBoundaryProps['resetKeys'], boolean]>([
  ['another value', [1, 'a'], [1, 'b'], true],
  ['another length', [1], [1, 2], true],
  ['the same values', [Number.NaN], [Number.NaN], false],
  ['no keys before', undefined, [1], false],
])('new reset keys with %s', (_change, before, after, resets) => {
  render(boundary(before));
  thrown = undefined;
  screen.rerender(boundary(after));
  expect(screen.queryByText('content') !== null).toBe(resets);
});

test.each([
  ['a lost connection', new TypeError('Network request failed'), 0, 1],
  // The request was cancelled with its session: it is not a failure of the present player.
  ['a session that ended meanwhile', new SessionExpiredError(), 1, 1],
  ['a fault of our own', new Error('no data'), 0, 0],
])('%s is retried automatically when that may help', (_, failure, atOnce, later) => {
  thrown = { value: failure };
  const retry = jest.fn();
  render(
    <ErrorBoundary onAskAgain={retry}>
      <Child />
    </ErrorBoundary>,
  );
  expect(retry).toHaveBeenCalledTimes(atOnce);
  act(askAgain);
  expect(retry).toHaveBeenCalledTimes(later);
});

test('keys that change together with the failure do not remount the children twice', () => {
  thrown = undefined;
  render(boundary([1]));
  thrown = { value: 'no data' };
  screen.rerender(boundary([2]));
  expect(onError).toHaveBeenCalledTimes(1);
});
