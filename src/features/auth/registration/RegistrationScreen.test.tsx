import { NavigationContainer } from '@react-navigation/native';
import { ServerProviders, serveFromSandbox } from '@test/sandbox';
import { createStackNavigator } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { GetAppConfigDocument } from '@/entities/app-config';
import { type AuthStackParamList, AuthStackRoutes } from '@/navigation/routes';
import { apolloClient } from '@/shared/api';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { PhoneMaskContext, SkeletonProvider } from '@/shared/ui';
import { RegistrationScreen } from './RegistrationScreen';

const sandbox = serveFromSandbox();
const Stack = createStackNavigator<AuthStackParamList>();
const colombia = phoneMaskConfigOf({ code: '+57', mask: '999-999-9999', iso: 'CO' });

const field = (part: string) => screen.getByTestId(`auth.register.${part}`);
const signUp = () => field('signUp.button');

/** Opens the registration in a market, with other agreements when told. */
async function open(country: string, registrationAgreements?: string | null) {
  sandbox.setCountry(country);
  await apolloClient.clearStore();
  await apolloClient.query({ query: GetAppConfigDocument, errorPolicy: 'all' });
  if (registrationAgreements !== undefined) {
    apolloClient.cache.updateQuery({ query: GetAppConfigDocument }, (answer) => {
      const data = answer?.getAppConfig?.data;
      return data && { getAppConfig: { ...answer.getAppConfig, data: { ...data, registrationAgreements } } };
    });
  }
  render(
    <ServerProviders>
      <SkeletonProvider>
        <PhoneMaskContext value={colombia}>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name={AuthStackRoutes.Registration} component={RegistrationScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </PhoneMaskContext>
      </SkeletonProvider>
    </ServerProviders>,
  );
}

function fillIn() {
  fireEvent.changeText(field('contact.input'), 'fresh@demo.test');
  fireEvent.changeText(field('password.input'), 'Fresh5678');
}

test.each(['no JSON', '{}', '[{"id":"terms","enabled":true}]'])(
  'nobody can register without having seen the agreements: %s',
  async (agreements) => {
    await open('PL', agreements);
    fillIn();
    await act(async () => {});
    expect(signUp()).toBeDisabled();
    expect(seam.state.reports).toHaveLength(1);

    fireEvent.press(field('agreements.refetch.button'));
    fireEvent.press(await screen.findByTestId('auth.register.agreement.terms.checkbox'));
    await waitFor(() => expect(signUp()).toBeEnabled());
  },
);

test('agreements that the server could not read do not count as none', async () => {
  sandbox.setSituation('gap:GetAppConfig=registrationAgreements');
  await open('PL');
  fillIn();
  expect(await screen.findByTestId('auth.register.agreements.refetch.button')).toBeTruthy();
  expect(signUp()).toBeDisabled();

  sandbox.setSituation('');
  fireEvent.press(field('agreements.refetch.button'));
  fireEvent.press(await screen.findByTestId('auth.register.agreement.terms.checkbox'));
  await waitFor(() => expect(signUp()).toBeEnabled());
});

test('a market without agreements asks for none, and does not ask the server again', async () => {
  await open('PL', null);
  fillIn();
  await waitFor(() => expect(signUp()).toBeEnabled());
  expect(sandbox.sentOf('GetAppConfig')).toHaveLength(1);
});

test('required agreements must be ticked, the others need not be', async () => {
  const agreement = (id: unknown, more: object) => ({
    id,
    text: '<p>I&nbsp;agree &amp; <b>play</b></p>',
    enabled: true,
    ...more,
  });
  const agreements = [
    agreement(1, { required: true }),
    agreement('v1.2', { required: true, defaultState: true }),
    agreement('news', {}),
    agreement('old', { required: true, enabled: false }),
  ];
  await open('PL', JSON.stringify(agreements));
  fillIn();
  await act(async () => {});
  expect(signUp()).toBeDisabled();
  expect(field('agreement.1.checkbox')).toHaveAccessibleName('I\u00a0agree & play');
  fireEvent.press(field('agreement.1.checkbox'));
  await waitFor(() => expect(signUp()).toBeEnabled());
  fireEvent.press(field('agreement.v1.2.checkbox'));
  expect(signUp()).toBeDisabled();
});

test('a reloaded configuration keeps the code step, and going back keeps what was typed', async () => {
  await open('RS');
  fillIn();
  fireEvent.press(field('agreement.terms.checkbox'));
  fireEvent.press(field('politicallyExposed.yes'));
  await waitFor(() => expect(signUp()).toBeEnabled());
  fireEvent.press(signUp());
  await screen.findByTestId('auth.register.confirmation');

  const refetch = apolloClient.refetchQueries({ include: [GetAppConfigDocument] });
  expect(field('confirmation')).toBeTruthy();
  await act(async () => {
    await refetch;
  });
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(field('contact.input').props.value).toBe('fresh@demo.test');
  expect(field('password.input').props.value).toBe('');
  expect(field('politicallyExposed.yes')).toBeChecked();
});

test('a registration that was not answered goes on with a new code, in empty cells', async () => {
  await open('CO');
  fireEvent.changeText(field('contact.input'), '3001230001');
  fireEvent.press(field('agreement.terms.checkbox'));
  await waitFor(() => expect(signUp()).toBeEnabled());
  fireEvent.press(signUp());
  await screen.findByTestId('auth.register.confirmation');
  const cell = () => field('confirmation.code.input.0');
  fireEvent.changeText(cell(), '1234');

  sandbox.setSituation('lost:RegisterUserByOtpWithPhone');
  await act(async () => void fireEvent.press(field('confirmation.confirm.button')));
  await waitFor(() => expect(field('confirmation.confirm.button')).toBeEnabled());
  expect(cell().props.value).toBe('1');
  sandbox.setSituation('');
  fireEvent.press(field('confirmation.confirm.button'));
  await waitFor(() => expect(sandbox.sentOf('RequestLoginOtp')).toHaveLength(1));
  await waitFor(() => expect(cell().props.value).toBe(''));
});

test('a code that is refused after the player has gone back does not disturb the form', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await open('RS');
  fillIn();
  fireEvent.press(field('agreement.terms.checkbox'));
  await waitFor(() => expect(signUp()).toBeEnabled());
  fireEvent.press(signUp());
  await screen.findByTestId('auth.register.confirmation');
  act(() => jest.advanceTimersByTime(180_000));

  const extensions = { key: 'pam.errors.contact_in_history' };
  sandbox.answer({ RequestRegistrationOtp: { errors: [{ message: 'No', extensions }] } });
  fireEvent.press(field('confirmation.timer.resend.link'));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await waitFor(() => expect(sandbox.sentOf('RequestRegistrationOtp')).toHaveLength(2));
  // Until the answer has been handled.
  await act(() => new Promise((resolve) => setImmediate(resolve)));
  expect(screen.queryByTestId('auth.register.recoverAccess.link')).toBeNull();
});
