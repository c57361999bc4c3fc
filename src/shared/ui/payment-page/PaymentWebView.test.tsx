import { seam } from '@test/seam';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { addToastHost, hideToast, useToastStore } from '../toast/toastStore';
import { PaymentWebView } from './PaymentWebView';

const PNG = 'iVBORw0KGgoAAAANSUhEUg';
const page = () => screen.getByTestId('payment.page');
const toast = () => useToastStore.getState().toast?.text;
const settle = () => act(async () => {});

let removeHost: () => void;
beforeEach(() => {
  removeHost = addToastHost(Symbol('test'));
});
afterEach(() => {
  hideToast();
  removeHost();
});

test('the parent gets an address before it loads, and can stop it', async () => {
  const onUrlChange = jest.fn((url: string) => url.endsWith('/deposit_success'));
  render(<PaymentWebView testID="payment" url="https://pay.example/1" onUrlChange={onUrlChange} />);
  expect(page().props.shouldLoad('https://pay.example/2')).toBe(true);
  expect(page().props.shouldLoad('https://orvane.example/deposit_success')).toBe(false);
  expect(page().props.shouldLoad('upi://pay?pa=x')).toBe(false);
  await settle();
  expect(onUrlChange).toHaveBeenCalledTimes(2);
  expect(seam.state.openedUrls).toEqual(['upi://pay?pa=x']);
});

test('a new window opens in the same view until the parent sets another page', () => {
  render(<PaymentWebView testID="payment" url="https://pay.example/1" />);
  fireEvent(page(), 'openWindow', 'https://bank.example/');
  expect(page().props.source).toEqual({ uri: 'https://bank.example/' });
  screen.rerender(<PaymentWebView testID="payment" url="https://pay.example/3" />);
  expect(page().props.source).toEqual({ uri: 'https://pay.example/3' });
});

const save = (data: string) => JSON.stringify({ type: 'SAVE_BLOB', data });

test.each([
  ['a picture', save(`data:IMAGE/PNG;base64,${PNG}`), 'https://pay.example/code', 'QR code saved to gallery'],
  [
    'a picture that is none',
    save('data:image/png;base64,PHN2Zz4='),
    'https://pay.example/',
    'Failed to save QR code',
  ],
  ['a refused kind', save(`data:image/gif;base64,${PNG}`), 'https://pay.example/', 'Failed to save QR code'],
  ['an address that is no data', save('data:image/png,x'), 'https://pay.example/', 'Failed to save QR code'],
  ["the page's own failure", '{"type":"SAVE_BLOB_ERROR"}', 'https://pay.example/', 'Failed to save QR code'],
  ['a picture of another site', save(`data:image/png;base64,${PNG}`), 'https://other.example/', undefined],
  ['a picture sent in the clear', save(`data:image/png;base64,${PNG}`), 'http://pay.example/', undefined],
  ['no message at all', 'hello', 'https://pay.example/', undefined],
])('%s shows the right toast', async (_what, data, url, expected) => {
  useToastStore.setState({ toast: undefined });
  render(<PaymentWebView testID="payment" url="https://pay.example/1" enableQrSave />);
  fireEvent(page(), 'message', { data, url });
  await settle();
  expect(toast()).toBe(expected);
  expect(seam.state.savedPictures.length).toBe(expected?.includes('saved') ? 1 : 0);
});
