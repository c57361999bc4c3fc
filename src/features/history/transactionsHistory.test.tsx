import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { fireEvent, screen } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { TransactionsHistoryScreen } from '.';

const sandbox = serveFromSandbox();

// The failure is reported.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('a history whose profile could not be loaded says so, and another try brings both', async () => {
  await sandbox.signIn();
  sandbox.setSituation('fails:Profile');
  await useProfile.getState().loadProfile();
  await renderScreen({ TransactionHistory: TransactionsHistoryScreen });
  const retry = await screen.findByText('Try Again');
  sandbox.setSituation('');
  fireEvent.press(retry);
  expect(await screen.findAllByText('Withdrawal')).not.toHaveLength(0);
});
