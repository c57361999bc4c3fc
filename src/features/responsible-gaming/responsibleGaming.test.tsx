import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { ExclusionNotice, ResponsibleGaming } from '.';
import * as restrictions from './forms/requestRestriction';

jest.mock('./forms/requestRestriction', () => {
  const { requestRestriction } = jest.requireActual('./forms/requestRestriction');
  return { requestRestriction: jest.fn(requestRestriction) };
});
const requestRestriction = jest.mocked(restrictions.requestRestriction);

const sandbox = serveFromSandbox();

const Screen = () => (
  <>
    <ResponsibleGaming />
    <ExclusionNotice />
  </>
);

/** Serbia has all four measures, India self-exclusion alone. */
async function open(country: 'RS' | 'IN', player = 'player@demo.test') {
  sandbox.setCountry(country);
  await sandbox.signIn(player);
  await useProfile.getState().loadProfile();
  await renderScreen({ ResponsibleGaming: Screen });
}
const press = (id: string) => fireEvent.press(screen.getByTestId(`responsibleGaming.${id}`));
const type = (id: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`responsibleGaming.${id}`), text);
async function choose(field: string, label: string) {
  press(field);
  fireEvent.press(await screen.findByText(label));
  // The form validates its fields asynchronously.
  await act(async () => {});
}

test('measures that failed to load show an error with a retry', async () => {
  sandbox.setSituation('gap:GetAppConfig=responsibleGaming');
  await open('IN');
  const retry = await screen.findByTestId('responsibleGaming.error.retry');
  sandbox.setSituation('');
  fireEvent.press(retry);
  expect(await screen.findByTestId('responsibleGaming.selfExclusion.period')).toBeTruthy();
});

test.each([
  ['depositLimits', 'depositLimits'],
  ['selfExclusionTerms', 'selfExclusion'],
])('without %s one measure offers another try, and the others work', async (gap, measure) => {
  sandbox.setSituation(`gap:GetAppConfig=${gap}`);
  await open('RS');
  const other = measure === 'selfExclusion' ? 'timeOut' : 'selfExclusion';
  fireEvent.press(await screen.findByTestId(`responsibleGaming.tabs.option.${other}`));
  expect(await screen.findByTestId(`responsibleGaming.${other}.submit`)).toBeTruthy();

  press(`tabs.option.${measure}`);
  const retry = await screen.findByTestId(`responsibleGaming.${measure}.error.retry`);
  sandbox.setSituation('');
  fireEvent.press(retry);
  expect(await screen.findByTestId(`responsibleGaming.${measure}.submit`)).toBeTruthy();
});

describe('self-exclusion', () => {
  async function fillIn(password?: string) {
    await choose('selfExclusion.period', '24 hours');
    await choose('selfExclusion.reason', 'Other');
    if (password) type('selfExclusion.password', password);
    press('selfExclusion.consent');
    await act(async () => {});
    press('selfExclusion.submit');
  }
  const excluded = () => sandbox.sentOf('SelfExclusion');

  test('begins with the right password and a second yes, and signs the player out', async () => {
    await open('IN');
    await fillIn('wrong');
    await screen.findByText('Incorrect password. Please try again.');
    type('selfExclusion.password', 'Demo1234');
    await act(async () => {});
    expect(screen.queryByText(/^Incorrect password/)).toBeNull();
    press('selfExclusion.submit');
    await screen.findByText('Action Confirmation');
    // In the form, and in the dialog over it.
    expect(screen.getAllByText('Self-Exclusion Period: 24 hours')).toHaveLength(2);

    sandbox.setSituation('slow:SelfExclusion');
    press('confirmation.yes');
    await waitFor(() => expect(excluded()).toEqual([{ input: { period: 'hour24', reason: 'other' } }]));
    press('confirmation.no');
    fireEvent.press(screen.getByTestId('modal.backdrop'));
    expect(screen.getByText('Action Confirmation')).toBeTruthy();
    await waitFor(() => expect(useAuth.getState().isAuth).toBe(false), { timeout: 10_000 });
  }, 60_000);

  test.each([
    ['exclusion-ignored', /^Something went wrong/],
    ['lost:SelfExclusion', /^No answer has arrived/],
  ])('after "%s" no success is claimed, and support is offered', async (situation, text) => {
    await open('IN', 'codes@demo.test');
    expect(screen.queryByTestId('responsibleGaming.selfExclusion.password')).toBeNull();
    await fillIn();
    await screen.findByText('Action Confirmation');
    sandbox.setSituation(situation);
    press('confirmation.yes');
    await screen.findByText(text);
    fireEvent.press(screen.getByText('Contact Support'));
    expect(seam.state.chatCalls.at(-1)?.[0]).toBe('open');
    // On iPhones it would lie over the chat.
    expect(screen.queryByText('Action Confirmation')).toBeNull();
    expect(useAuth.getState().isAuth).toBe(true);
    expect(sandbox.sentOf('VerifyPassword')).toEqual([]);
  });

  test.each([
    ['revoked-session', /^Your self-exclusion has not begun/],
    ['slow:SelfExclusion', /^Your account is currently under self-exclusion/],
  ])(
    'a player whose session ends when he confirms learns the result: %s',
    async (situation, text) => {
      await open('IN', 'codes@demo.test');
      await fillIn();
      await screen.findByText('Action Confirmation');
      sandbox.setSituation(situation);
      press('confirmation.yes');
      await waitFor(() => expect(excluded()).toHaveLength(1));
      // The server revokes the session, or another request has already found it revoked.
      if (situation !== 'revoked-session') await act(() => useAuth.getState().logout());
      expect(await screen.findByText(text, {}, { timeout: 8_000 })).toBeTruthy();
      // The notice is not for the next player.
      await act(async () => void (await sandbox.signIn()));
      expect(screen.queryByText(text)).toBeNull();
    },
    20_000,
  );

  test.each([
    ['the player who has signed in again', 'codes@demo.test', false],
    ['nobody else', 'player@demo.test', true],
  ])('a late answer signs out %s', async (_, next, staysSignedIn) => {
    let answer: (exclusion: object) => void = () => {};
    sandbox.answer({
      SelfExclusion: new Promise((resolve) => {
        answer = resolve;
      }),
    });
    await open('IN', 'codes@demo.test');
    await fillIn();
    await screen.findByText('Action Confirmation');
    press('confirmation.yes');
    await waitFor(() => expect(excluded()).toHaveLength(1));
    await act(() => useAuth.getState().logout());
    await act(() => sandbox.signIn(next));
    await act(() => useProfile.getState().loadProfile());
    await act(async () => {
      answer({ data: { selfExclusion: { __typename: 'SelfExclusion', success: true, ignored: false } } });
      await new Promise((resolve) => setTimeout(resolve, 200));
    });
    await waitFor(() => expect(useAuth.getState().isAuth).toBe(staysSignedIn));
    expect(sandbox.sentOf('Logout')).toHaveLength(staysSignedIn ? 0 : 1);
    expect(!!screen.queryByText(/^Your account is currently under self-exclusion/)).toBe(!staysSignedIn);
  });

  test('a password that could not be checked does not count as wrong', async () => {
    await open('IN');
    sandbox.setSituation('fails:VerifyPassword');
    await fillIn('Demo1234');
    await screen.findByText(/^Something went wrong/);
    expect(screen.queryByText(/^Incorrect password/)).toBeNull();
  });
});

describe('measures that the server does not know', () => {
  async function limitDeposits() {
    await open('RS');
    await choose('depositLimits.period', 'Weekly');
    await choose('depositLimits.choice', 'No Limits');
    type('depositLimits.password', 'x');
    await act(async () => {});
    press('depositLimits.submit');
    await screen.findByText('Action Confirmation');
    press('confirmation.yes');
  }

  test('fail in their dialog and keep what was chosen', async () => {
    await limitDeposits();
    await screen.findByText(/^Got an error/);
    press('confirmation.no');
    expect(screen.getByText('Period Type: Weekly')).toBeTruthy();
  });

  test('show the notices of the answer, once there is one', async () => {
    requestRestriction.mockResolvedValueOnce({ limitReached: true, accessRestricted: true });
    await limitDeposits();
    const restriction = { kind: 'depositLimits', periodType: 'weekly', amount: '0', password: 'x' };
    expect(requestRestriction).toHaveBeenLastCalledWith(restriction);
    await screen.findByText('Deposit Limit Reached');
    press('info.button');
    await screen.findByText('Access Restricted');
    press('info.button');
    expect(screen.queryByText('Access Restricted')).toBeNull();
    expect(screen.getByText('Period Type')).toBeTruthy();
  });

  test('limit only what is switched on, with an amount', async () => {
    requestRestriction.mockResolvedValueOnce({});
    await open('RS');
    press('tabs.option.selfLimiting');
    expect(screen.queryByTestId('responsibleGaming.selfLimiting.submit')).toBeNull();
    press('selfLimiting.bets.toggle');
    type('selfLimiting.bets.amount', '70');
    press('selfLimiting.bets.toggle');
    press('selfLimiting.net.toggle');
    press('selfLimiting.submit');
    expect(screen.queryByText('Action Confirmation')).toBeNull();
    type('selfLimiting.net.amount', '0');
    press('selfLimiting.submit');
    press('confirmation.yes');
    await act(async () => {});
    expect(screen.queryByTestId('responsibleGaming.selfLimiting.net.amount')).toBeNull();
    expect(requestRestriction).toHaveBeenLastCalledWith({ kind: 'selfLimiting', net: '0' });
  });
});

test('without the configuration there is another try and the way to support', async () => {
  sandbox.answer({
    GetAppConfig: {
      data: { getAppConfig: { __typename: 'AppConfigV2Response', success: false, data: null } },
    },
  });
  await renderScreen({ ResponsibleGaming });
  await screen.findByText('Contact Support');
  expect(screen.getByText('Try Again')).toBeTruthy();
});
