import { TransactionsHistorySkeleton } from '@/entities/transactions';
import { useTranslation } from '@/shared/i18n';
import { FilteredList, useListFilter } from '@/shared/ui';
import { CasinoBetCard } from './CasinoBetCard';
import { NoBetsComponent } from './NoBetsComponent';
import { useCasinoBets } from './useCasinoBets';

/** What the player has bet in the casino, and won. */
export function CasinoBetScreen() {
  const { t } = useTranslation(['bets', 'profileStackNavigator']);
  const filter = useListFilter();
  const bets = useCasinoBets({
    startDate: filter.from,
    endDate: filter.to,
    onlyWin: filter.selected.length > 0,
  });
  return (
    <FilteredList
      title={t('profileStackNavigator:casinoBets')}
      filter={filter}
      options={[{ title: t('casino.onlyWins'), value: 'onlyWins' }]}
      pages={bets}
      keyOf={({ betId }) => betId}
      renderItem={(bet) => <CasinoBetCard data={bet} />}
      placeholder={<TransactionsHistorySkeleton />}
      empty={<NoBetsComponent />}
      name="bets.casino"
      testID="casino-bet-screen"
    />
  );
}
