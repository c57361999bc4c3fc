import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { MainStackRoutes } from '@/navigation/routes';
import { VerifyScreen } from './VerifyScreen';

const sandbox = serveFromSandbox();
const lostNetwork = new TypeError('Network request failed');

async function open(params: object, player = 'new@demo.test') {
  await sandbox.signIn(player);
  await useProfile.getState().loadProfile();
  await renderScreen({ [MainStackRoutes.Verify]: VerifyScreen }, { params });
  await act(async () => {});
}

const press = (part: string) => fireEvent.press(screen.getByTestId(`verify.${part}`));
const typeContact = (text: string) => fireEvent.changeText(screen.getByTestId('verify.contact.input'), text);
const isNextEnabled = () => expect(screen.getByTestId('verify.next.button')).toBeEnabled();

async function askForCode() {
  await waitFor(isNextEnabled);
  press('next.button');
  await screen.findByTestId('verify.code');
}

function enterCode(code: string) {
  [...code].forEach((digit, index) => {
    fireEvent.changeText(screen.getByTestId(`verify.code.code.input.${index}`), digit);
  });
  press('code.confirm.button');
}

test('two contacts are confirmed one after the other, each with a fresh form', async () => {
  await open({ type: 'phone', nextType: 'email' });
  await askForCode();
  enterCode('1234');
  await screen.findByText('Your phone number has been successfully confirmed');
  expect(useProfile.getState().profile).toMatchObject({ phoneConfirmed: true, emailConfirmed: false });

  press('success.done.button');
  await screen.findByText('E-mail confirmation');
  typeContact('fresh@demo.test');
  await askForCode();
  enterCode('1234');
  await screen.findByText('Your email has been successfully confirmed');
  expect(useProfile.getState().profile).toMatchObject({ email: 'fresh@demo.test', emailConfirmed: true });
});

test('a refused contact has to be changed; after a lost connection the same press works', async () => {
  await open({ type: 'email' });
  sandbox.answer({ RequestContactOtp: lostNetwork });
  await waitFor(isNextEnabled);
  press('next.button');
  await screen.findByText(/Confirmation unsuccessful/);
  isNextEnabled();

  sandbox.answer({});
  sandbox.setSituation('declined:RequestContactOtp');
  press('next.button');
  await waitFor(() =>
    expect(screen.getByTestId('verify.next.button').props.accessibilityState).toMatchObject({
      busy: false,
      disabled: true,
    }),
  );
  sandbox.setSituation('code-limit');
  typeContact('other@demo.test');
  await waitFor(isNextEnabled);
  press('next.button');
  await screen.findByText(/^Too many attempts/);

  sandbox.setSituation('');
  typeContact('fresh@demo.test');
  expect(screen.queryByText(/Confirmation unsuccessful/)).toBeNull();
  await askForCode();
});

test.each([
  ['9999', 'Incorrect code'],
  ['0000', 'The code has expired. Please request a new one'],
])('the code %s is refused: %s', async (code, text) => {
  await open({ type: 'email' });
  await askForCode();
  enterCode(code);
  expect(await screen.findByText(text)).toBeTruthy();
  expect(useProfile.getState().profile).toMatchObject({ emailConfirmed: false });
});

test('a code whose answer got lost: the profile shows whether it was accepted', async () => {
  await open({ type: 'email' });
  await askForCode();
  sandbox.answer({ CompleteEmailConfirmation: lostNetwork });
  enterCode('1234');
  await screen.findByText(/^Something went wrong/);
  expect(screen.queryByText('Incorrect code')).toBeNull();

  sandbox.answer({});
  sandbox.setSituation('lost:CompleteEmailConfirmation');
  press('code.confirm.button');
  expect(await screen.findByText('Your email has been successfully confirmed')).toBeTruthy();
});
