import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { ProfileStackRoutes } from '@/navigation/routes';
import { AppConfig } from '@/shared/config';
import { askAgain } from '@/shared/lib/askAgain';
import { KycScreen, PassingVerification } from '..';
import { isKycCompletionRedirectUrl } from '../completionAddress';

const sandbox = serveFromSandbox();

const SITE = 'https://orvane.example:8443';
const endpoint = jest.replaceProperty(
  AppConfig,
  'FEDERATED_APOLLO_URL',
  `https://api-v2.orvane.example:8443/graphql`,
);
afterAll(() => endpoint.restore());

test.each([
  [`${SITE}/`, true],
  [`${SITE}/any/page?kyc=1#end`, true],
  ['https://orvane.example/', false],
  ['http://orvane.example:8443/', false],
  ['https://orvane.example:8443.evil.example/', false],
  [`https://checks.example/?back=${SITE}/`, false],
  ['HTTPS://orvane.example:8443/', false],
  ['https://', false],
])('%s completes a verification: %s', (url, completes) => {
  expect(isKycCompletionRedirectUrl(url)).toBe(completes);
});

/** The way of a player: the notice before a withdrawal, then the form. */
async function open(player = 'new@demo.test') {
  await sandbox.signIn(player);
  await useProfile.getState().loadProfile();
  await renderScreen({
    [ProfileStackRoutes.PassingVerification]: PassingVerification,
    [ProfileStackRoutes.KYC]: KycScreen,
  });
}
const start = () => fireEvent.press(screen.getByTestId('passingVerification.button'));
const formsAsked = () => sandbox.sentOf('CreateKycForm').length;
const profilesAsked = () => sandbox.sentOf('Profile').length;

test('one form for each opening, until its page leads to the site; then nobody starts another', async () => {
  await open();
  start();
  const page = await screen.findByTestId('kyc.page');
  const { profile } = useProfile.getState();
  act(() => useProfile.setState({ profile: profile && { ...profile, userName: 'Changed' } }));
  expect(screen.getByTestId('kyc.page').props.source).toEqual(page.props.source);

  const { shouldLoad } = page.props;
  expect(shouldLoad(`${SITE}/`, false)).toBe(true);
  expect(shouldLoad('bank://confirm')).toBe(false);
  expect(useProfile.getState().kycUpdatePending).toBe(false);

  const asked = profilesAsked();
  act(() => expect([shouldLoad(`${SITE}/done`), shouldLoad(`${SITE}/again`)]).toEqual([false, true]));
  expect(await screen.findByText('The documents are being processed.')).toBeTruthy();
  expect(screen.queryByTestId('passingVerification.button')).toBeNull();
  expect([formsAsked(), profilesAsked() - asked]).toEqual([1, 0]);
  expect(seam.state.openedUrls).toEqual(['bank://confirm']);

  act(() =>
    useProfile.setState({
      kycUpdatePending: false,
      profile: profile && { ...profile, kycStatus: 'CONFIRMED' },
    }),
  );
  expect(screen.getByText('Verified')).toBeTruthy();
  expect(screen.queryByTestId('passingVerification.button')).toBeNull();
});

test('a player who was verified elsewhere is told so, and sees no form', async () => {
  await open();
  expect(screen.getByTestId('passingVerification.button')).toBeTruthy();
  const { profile } = useProfile.getState();
  act(() => useProfile.setState({ profile: profile && { ...profile, kycStatus: 'CONFIRMED' } }));
  expect(screen.getByText('Verified')).toBeTruthy();
  await renderScreen({ [ProfileStackRoutes.KYC]: KycScreen });
  expect(screen.getByText('Verified')).toBeTruthy();
  expect(formsAsked()).toBe(0);
});

test('a player who leaves before the end is asked to start again', async () => {
  await open();
  start();
  await screen.findByTestId('kyc.page');
  const asked = profilesAsked();
  fireEvent.press(screen.getByTestId('kyc.header.backButton'));
  await screen.findByTestId('passingVerification.button');
  expect(profilesAsked() - asked).toBe(1);
});

test('a form is asked for again by itself only when the first request was never sent', async () => {
  await open();
  sandbox.setSituation('lost:CreateKycForm');
  start();
  const retry = await screen.findByTestId('kyc.error.retry');
  await act(async () => askAgain());
  expect(formsAsked()).toBe(1);

  sandbox.setSituation('');
  seam.setNetwork({ isConnected: false, isInternetReachable: false });
  await act(async () => fireEvent.press(retry));
  seam.setNetwork({ isConnected: true, isInternetReachable: true });
  act(askAgain);
  expect(await screen.findByTestId('kyc.page')).toBeTruthy();
  expect(formsAsked()).toBe(2);
});

test('the form opens without the details that nobody reads', async () => {
  await open();
  sandbox.setSituation('gap:CreateKycForm=verificationAttemptsLeft');
  start();
  expect(await screen.findByTestId('kyc.page')).toBeTruthy();
});

test('a refused retry leads to support, any other failure to another try', async () => {
  await open();
  sandbox.setSituation('fails:CreateKycForm');
  start();
  const retry = await screen.findByTestId('kyc.error.retry');
  sandbox.setSituation('refused:CreateKycForm=kyc.errors.kyc_retry_forbidden');
  fireEvent.press(retry);
  await screen.findByText(/^Repeat verification is unavailable/);
  fireEvent.press(screen.getByText('Contact Support'));
  expect(seam.state.chatCalls.at(-1)?.[0]).toBe('open');
});

test('documents under review show a notice, and the player decides how to continue', async () => {
  await sandbox.signIn('review@demo.test');
  await useProfile.getState().loadProfile();
  await renderScreen({ [ProfileStackRoutes.KYC]: KycScreen });
  await screen.findByText('The documents are being processed.');
  const { profile } = useProfile.getState();
  act(() => useProfile.setState({ profile: profile && { ...profile, kycStatus: 'REJECTED' } }));
  expect(formsAsked()).toBe(0);
  fireEvent.press(screen.getByText('Verify'));
  expect(await screen.findByTestId('kyc.page')).toBeTruthy();
});
