import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getCurrentKycDuplicate, useKycDuplicateUi } from '@/entities/kyc-duplicate';
import { type Profile, useProfile } from '@/entities/profile';
import { KycDuplicatePopup } from '.';

const other = { email: 'me@demo.test', phone: null };
const duplicate = { kycRejectReason: 'DUPLICATE', kycDuplicateAccounts: [other] } as Partial<Profile>;
const setProfile = (profile: Partial<Profile> | null) =>
  act(async () => useProfile.setState({ profile: profile as Profile | null }));

test.each<[string, Partial<Profile>, boolean]>([
  ['an account that can be told', duplicate, true],
  ['accounts of which one can be told', { ...duplicate, kycDuplicateAccounts: [{}, other] as never }, true],
  ['no account that can be told', { ...duplicate, kycDuplicateAccounts: [{ email: '' }] as never }, false],
  ['another reason', { ...duplicate, kycRejectReason: 'EXPIRED' }, false],
])('a refusal with %s', async (_, profile, isDuplicate) => {
  await setProfile(profile);
  expect(getCurrentKycDuplicate()).toMatchObject({ isDuplicate, ...(isDuplicate && { contacts: other }) });
});

describe('the pop-up', () => {
  const reload = jest.fn(async () => true);
  const isShown = () => screen.queryByTestId('kycDuplicate.popup') !== null;
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const close = () => fireEvent.press(screen.getByTestId('kycDuplicate.popup.close'));

  beforeEach(async () => {
    jest.useFakeTimers();
    reload.mockClear();
    useProfile.setState({ profile: null, loadProfileInBackground: reload });
    useKycDuplicateUi.getState().reset();
    render(<KycDuplicatePopup />);
    expect(isShown()).toBe(false);
    await setProfile(duplicate);
  });

  test('comes with the profile, and again a minute after each closing', async () => {
    for (const reloads of [1, 2]) {
      expect(isShown()).toBe(true);
      fireEvent.press(screen.getByTestId('modal.backdrop'));
      expect(isShown()).toBe(true);
      close();
      await wait(59_999);
      expect([isShown(), reload.mock.calls.length]).toEqual([false, reloads - 1]);
      await wait(1);
      expect(reload).toHaveBeenCalledTimes(reloads);
    }
    expect(isShown()).toBe(true);
  });

  test('stays away when the server has changed its mind meanwhile', async () => {
    reload.mockImplementationOnce(async () => {
      useProfile.setState({ profile: {} as Profile });
      return true;
    });
    close();
    await wait(60_000);
    expect([reload.mock.calls.length, isShown()]).toEqual([1, false]);
  });

  test('closes with the session, and opens for the next player at once', async () => {
    close();
    await setProfile(null);
    await wait(120_000);
    expect([reload.mock.calls.length, isShown()]).toEqual([0, false]);
    await setProfile(duplicate);
    expect(isShown()).toBe(true);
  });
});
