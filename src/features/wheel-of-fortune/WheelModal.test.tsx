import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { useWheel, useWheelModal, WheelModal } from '.';

jest.mock('./disc/WheelHub', () => ({ WheelHub: () => null }));

const sandbox = serveFromSandbox();

test.each([
  ['lost:SpinWheel', 'wheel-result-prize'],
  ['offline:SpinWheel', 'wheel-spin-error'],
])('a spin that gets no answer (%s) ends with what the server knows of it', async (situation, outcome) => {
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  await sandbox.signIn();
  await useWheel.getState().loadWheel();
  await renderScreen({ Menu: WheelModal });
  act(() => useWheelModal.getState().open());
  sandbox.setSituation(situation);
  fireEvent.press(await screen.findByTestId('wheel-spin-button'));
  expect(await screen.findByTestId(outcome, {}, { timeout: 10_000 })).toBeTruthy();
});
