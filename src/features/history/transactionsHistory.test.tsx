import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { CasinoBetScreen, TransactionsHistoryScreen } from '.';

const sandbox = serveFromSandbox();

// The failure is reported.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('a history whose profile failed to load shows an error, and a retry loads both', async () => {
  await sandbox.signIn();
  sandbox.setSituation('fails:Profile');
  await useProfile.getState().loadProfile();
  await renderScreen({ TransactionHistory: TransactionsHistoryScreen });
  const retry = await screen.findByText('Try Again');
  sandbox.setSituation('');
  fireEvent.press(retry);
  expect(await screen.findAllByText('Withdrawal')).not.toHaveLength(0);
});

test('the filter of bets always says whether only wins are asked for, and asks again when it is applied unchanged', async () => {
  await sandbox.signIn();
  await renderScreen({ CasinoBets: CasinoBetScreen });
  const press = async (part: string) => fireEvent.press(await screen.findByTestId(`bets.casino.${part}`));
  const expectAsked = (...onlyWin: boolean[]) =>
    waitFor(() =>
      expect(sandbox.sentOf('GetCasinoBets')).toMatchObject(
        onlyWin.map((value) => ({ input: { onlyWin: value } })),
      ),
    );
  await screen.findAllByTestId(/^bets\.casino\.list\.item/);
  await expectAsked(false);
  await press('header.filter.button');
  await press('filters.panel.apply.button');
  await expectAsked(false, false);
  await press('header.filter.button');
  await press('filters.panel.filters.item.onlyWins.checkbox');
  await press('filters.panel.apply.button');
  await expectAsked(false, false, true);
});
