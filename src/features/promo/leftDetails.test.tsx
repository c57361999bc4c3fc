import { serveFromSandbox } from '@test/sandbox';
import { goTo, renderScreen } from '@test/screens';
import { act, screen } from '@testing-library/react-native';
import { rootNavigationRef } from '@/navigation/routes';
import { PromoScreen } from '.';

const sandbox = serveFromSandbox();

test.each([
  ['that are open', ''],
  ['that a link has asked for', 'slow:promoPageBonuses=1'],
])('details %s are gone when the player comes back from another screen', async (_, situation) => {
  await sandbox.signIn();
  sandbox.setSituation(situation);
  await renderScreen({ Promo: PromoScreen, Game: () => null }, { params: { playerBonusId: '9001' } });
  if (!situation) await screen.findByTestId('promoModal');
  await goTo('Game');
  await screen.findByTestId('promo-screen.list', { includeHiddenElements: true }, { timeout: 10_000 });
  await act(async () => rootNavigationRef.goBack());
  expect(screen.getByTestId('promo-screen.list')).toBeTruthy();
  expect(screen.queryByTestId('modal.backdrop')).toBeNull();
});
