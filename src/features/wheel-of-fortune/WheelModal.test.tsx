import { serveFromSandbox } from '@test/sandbox';
import { goTo, renderScreen } from '@test/screens';
import { settle } from '@test/server';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { rootNavigationRef } from '@/navigation/routes';
import { useWheel, useWheelModal, WheelModal } from '.';
import { markResultShown, requestSpin } from './api/requests';

jest.mock('./disc/WheelHub', () => ({ WheelHub: () => null }));

const sandbox = serveFromSandbox();

test.each(['iconUrl', 'buttonTitleWin', 'spinNo'])(
  'a gap at %s costs nobody the wheel or the prize',
  async (gap) => {
    jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
    await sandbox.signIn();
    const operations = ['WheelBoard', 'SpinWheel', 'WheelPendingSpinResult'];
    sandbox.setSituation(operations.map((name) => `gap:${name}=${gap}`).join());
    await useWheel.getState().loadWheel();
    await renderScreen({ Menu: WheelModal });
    act(() => useWheelModal.getState().open());
    fireEvent.press(await screen.findByTestId('wheel-spin-button'));
    expect(await screen.findByTestId('wheel-result-prize', {}, { timeout: 10_000 })).toBeTruthy();
  },
);

test.each([
  ['lost:SpinWheel', 'wheel-result-prize'],
  ['broken:SpinWheel', 'wheel-result-prize'],
  ['offline:SpinWheel', 'wheel-spin-error'],
])('a spin without an answer (%s) ends with what the server knows of it', async (situation, outcome) => {
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  await sandbox.signIn();
  await useWheel.getState().loadWheel();
  await renderScreen({ Menu: WheelModal });
  act(() => useWheelModal.getState().open());
  sandbox.setSituation(situation);
  fireEvent.press(await screen.findByTestId('wheel-spin-button'));
  expect(await screen.findByTestId(outcome, {}, { timeout: 10_000 })).toBeTruthy();
});

test('spins that were used on another phone can not be retried', async () => {
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  await sandbox.signIn();
  await useWheel.getState().loadWheel();
  await renderScreen({ Menu: WheelModal });
  act(() => useWheelModal.getState().open());
  const button = await screen.findByTestId('wheel-spin-button');
  const { campaign, state } = useWheel.getState();
  for (let left = state?.spinsRemaining ?? 0; left > 0; left--) {
    const { spinId } = await requestSpin(campaign?.campaignId ?? '', `other-phone-${left}`);
    await markResultShown(spinId);
  }
  fireEvent.press(button);
  expect(await screen.findByText(/^\d\d:\d\d:\d\d$/)).toBeTruthy();
  await settle();
  expect(screen.queryByTestId('wheel-spin-error')).toBeNull();
});

test('the wheel that a link has closed stays closed when the player comes back', async () => {
  await sandbox.signIn();
  await useWheel.getState().loadWheel();
  await renderScreen({ Menu: WheelModal, Other: () => null });
  act(() => useWheelModal.getState().open());
  await screen.findByTestId('wheel-spin-button');
  await goTo('Other');
  act(() => rootNavigationRef.goBack());
  await settle();
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe('Menu');
  expect(screen.queryByTestId('wheel-spin-button')).toBeNull();
});
