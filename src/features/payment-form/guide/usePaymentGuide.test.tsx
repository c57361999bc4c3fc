import { serverWrapper } from '@test/server';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { ToastHost } from '@/shared/ui';
import { usePaymentGuide } from './usePaymentGuide';

const start = (guide: () => object) =>
  renderHook(({ id }: { id: string }) => usePaymentGuide(id), {
    initialProps: { id: 'guide' },
    wrapper: serverWrapper('content', {
      getPaymentGuide: () => ({ paymentGuide: { id: 'guide', ...guide() } }),
    }),
  });

test('a guide opens with what it has', async () => {
  const { result } = start(() => ({ textGuide: null, videoGuide: { url: 'video' } }));
  await act(() => result.current.open());
  expect(result.current).toMatchObject({ isOpen: true, richtext: '', videoUrl: 'video', loading: false });
  act(() => result.current.close());
  expect([result.current.isOpen, result.current.videoUrl]).toEqual([false, undefined]);
});

test.each([
  ['is empty', () => ({ textGuide: ' ' }), 'Content coming soon'],
  [
    'does not load',
    () => {
      throw new Error('down');
    },
    'Unable to load content. Please try again.',
  ],
])('a guide that %s stays closed and says so', async (_, guide, text) => {
  const { result } = start(guide);
  render(<ToastHost />);
  await act(() => result.current.open());
  expect(result.current).toMatchObject({ isOpen: false, loading: false });
  expect(screen.getByText(text)).toBeTruthy();
});

test('an answer for a method that is no longer selected opens nothing', async () => {
  const { result, rerender } = start(() => ({ textGuide: 'Text' }));
  let opening = Promise.resolve();
  act(() => {
    opening = result.current.open();
  });
  rerender({ id: 'another' });
  await act(() => opening);
  expect(result.current).toMatchObject({ isOpen: false, loading: false });
});
