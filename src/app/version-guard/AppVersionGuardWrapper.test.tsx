import { serverWrapper, settle } from '@test/server';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppVersionGuardWrapper } from './AppVersionGuardWrapper';
import { useOtaUpdate } from './useOtaUpdate';
import { useStandardUpdate } from './useStandardUpdate';

const newer = {
  applicationId: 'com.orvane.mobile.dev',
  minVersion: '1.3.0',
  linkToUpdate: 'https://updates.example/app.apk',
  forceUpdate: false,
};
const skipped = () => useStandardUpdate.setState({ isDismissed: true });
const scriptsAreForced = () => useOtaUpdate.setState({ forceUpdateInProgress: true });

beforeEach(() => {
  useStandardUpdate.setState(useStandardUpdate.getInitialState());
  useOtaUpdate.setState({ ...useOtaUpdate.getInitialState(), checkUpdates: async () => {} });
});

test.each<[string, object, (() => void) | undefined, string]>([
  ['a newer package', {}, undefined, 'appUpdate.skip'],
  ['a newer package that was skipped', {}, skipped, 'application'],
  ['a mandatory package', { forceUpdate: true }, undefined, 'appUpdate.update'],
  ['one that became mandatory after it was skipped', { forceUpdate: true }, skipped, 'appUpdate.update'],
  ['a newer package without an address', { linkToUpdate: null }, undefined, 'application'],
  ['a newer package of another application', { applicationId: 'com.other' }, undefined, 'application'],
  ['the version that is installed', { minVersion: '1.2.3' }, undefined, 'application'],
  ['a version that is none', { minVersion: '1.3' }, undefined, 'application'],
  ['forced scripts', { minVersion: null }, scriptsAreForced, 'forceUpdate.page'],
  ['a newer package beside forced scripts', {}, scriptsAreForced, 'appUpdate.skip'],
])('%s', async (_, change, happen, shown) => {
  happen?.();
  render(
    <AppVersionGuardWrapper>
      <Text testID="application">the application</Text>
    </AppVersionGuardWrapper>,
    {
      wrapper: serverWrapper('federated', {
        getAppConfig: { data: { appUpdates: [{ ...newer, ...change }] } },
      }),
    },
  );
  await settle();
  const marks = ['application', 'forceUpdate.page', 'appUpdate.skip', 'appUpdate.update'];
  expect(marks.find((mark) => screen.queryByTestId(mark))).toBe(shown);
});
