import { seam } from '@test/seam';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { CustomModal } from '../modal';
import { ToastHost } from './ToastHost';
import { hideToast } from './toastStore';
import { showToastError, showToastSuccess } from './toasts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => hideToast());

const show = (text: string) => act(() => showToastError(text));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a toast replaces the one on screen and has its full time', () => {
  render(<ToastHost />);
  show('first');
  wait(2000);
  show('second');
  expect(screen.queryByText('first')).toBeNull();
  wait(2999);
  expect(screen.getByText('second')).toBeTruthy();
  wait(1);
  expect(screen.queryByText('second')).toBeNull();
});

test('a held toast stays, and goes after the time that was left', () => {
  render(<ToastHost />);
  show('held');
  wait(2000);
  fireEvent(screen.getByTestId('toast'), 'pressIn');
  wait(10_000);
  fireEvent(screen.getByTestId('toast'), 'pressOut');
  wait(999);
  expect(screen.getByText('held')).toBeTruthy();
  wait(1);
  expect(screen.queryByText('held')).toBeNull();
});

test('a toast that comes while the player is in another application has its time when he returns', () => {
  render(<ToastHost />);
  act(() => seam.setAppState('background'));
  show('refused');
  wait(60_000);
  act(() => seam.setAppState('active'));
  wait(2999);
  expect(screen.getByText('refused')).toBeTruthy();
  wait(1);
  expect(screen.queryByText('refused')).toBeNull();
});

test('a toast appears above an open dialog and moves back when that closes', () => {
  const view = (isVisible: boolean) => (
    <>
      <ToastHost />
      <CustomModal isVisible={isVisible} label="dialog">
        <Text>dialog</Text>
      </CustomModal>
    </>
  );
  render(view(true));
  act(() => showToastSuccess('saved'));
  expect(within(screen.UNSAFE_getByType(Modal)).getByText('saved')).toBeTruthy();
  screen.rerender(view(false));
  expect(screen.getByText('saved')).toBeTruthy();
});

test('without a host a toast is dropped, not kept', () => {
  show('early');
  render(<ToastHost />);
  expect(screen.queryByText('early')).toBeNull();
});
