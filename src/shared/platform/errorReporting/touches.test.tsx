import { type Breadcrumb, setCurrentClient } from '@sentry/react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, Text, View } from 'react-native';

const Row = () => (
  <View testID="profile.balance.row">
    <Pressable accessibilityLabel="KES 1,250.00">
      <Text>Antoni Dąbrowski, 12.03.1990</Text>
    </Pressable>
  </View>
);

test('a report names the element that a player touched, and not its text', () => {
  const { errorReporting } = jest.requireActual<typeof import('./index')>('./index');
  const Root = errorReporting.wrapRoot(Row);
  render(<Root />);

  const told: Breadcrumb[] = [];
  const beforeBreadcrumb = (breadcrumb: Breadcrumb) => {
    told.push(breadcrumb);
    return null;
  };
  setCurrentClient({
    getOptions: () => ({ beforeBreadcrumb }),
    getIntegrationByName: () => undefined,
  } as never);
  const touched = screen.getByText(/Antoni/);
  fireEvent(touched, 'touchStart', { _targetInst: (touched as unknown as { _fiber: unknown })._fiber });
  expect(JSON.stringify(told)).toContain('profile.balance.row');
  expect(JSON.stringify(told)).not.toMatch(/Antoni|1990|1,250/);
});
