import { fireEvent, render, screen } from '@testing-library/react-native';
import type { WebPageProps } from './types';

const { PermissionsAndroid } = jest.requireActual('react-native');
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
const { WebPage } = jest.requireActual<{ WebPage: (props: WebPageProps) => React.JSX.Element }>('./index');

const page = () => screen.getByTestId('page');

test('a page whose process Android has ended continues where it was, until the application shows another', async () => {
  await render(<WebPage testID="page" source={{ uri: 'https://pay.example/1' }} />);
  await fireEvent(page(), 'navigationStateChange', { url: 'https://pay.example/2', canGoBack: true });
  await fireEvent(page(), 'renderProcessGone');
  expect(page().props.source).toEqual({ uri: 'https://pay.example/2' });
  await screen.rerender(<WebPage testID="page" source={{ uri: 'https://pay.example/3' }} />);
  expect(page().props.source).toEqual({ uri: 'https://pay.example/3' });
});

test('the parent decides which addresses load, except for those that run code, and http is blocked', async () => {
  const shouldLoad = jest.fn((url: string) => !url.endsWith('/deposit'));
  await render(<WebPage testID="page" source={{ html: '' }} shouldLoad={shouldLoad} />);
  const ask = (url: string) => page().props.onShouldStartLoadWithRequest({ url });
  expect(['https://x.example/', 'https://x.example/deposit', 'javascript:alert(1)'].map(ask)).toEqual([
    true,
    false,
    false,
  ]);
  expect(shouldLoad).toHaveBeenCalledTimes(2);
  expect(page().props).toMatchObject({ mixedContentMode: 'never', mediaCapturePermissionGrantType: 'deny' });
});

test.each(['granted', 'denied', undefined] as const)(
  'a page that takes photos loads once the player was asked for the camera: %s',
  async (answer) => {
    const request = jest.spyOn(PermissionsAndroid, 'request').mockClear();
    request.mockReturnValue(answer ? Promise.resolve(answer) : Promise.reject(new Error('no activity')));
    render(<WebPage testID="page" source={{ html: '' }} mediaCapture />);
    expect(screen.queryByTestId('page')).toBeNull();
    await screen.findByTestId('page');
    expect(request.mock.calls).toEqual([[PermissionsAndroid.PERMISSIONS.CAMERA]]);
    expect(page().props.mediaCapturePermissionGrantType).toMatch(/^grant/);
  },
);
