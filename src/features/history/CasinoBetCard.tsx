import { StyleSheet, Text, View } from 'react-native';
import { openGamePage } from '@/entities/games';
import { useCurrency } from '@/entities/profile';
import { MainStackRoutes, MenuStackRoutes, rootNavigationRef, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { Button, ButtonType, COLORS, OperationCard, Typography, useRowWrap } from '@/shared/ui';
import type { CasinoBet } from './useCasinoBets';

/** One bet: which game, how much, and what came back. */
export function CasinoBetCard({ data }: { data: CasinoBet }) {
  const { t } = useTranslation('bets');
  const testID = `bets.casino.list.item.${data.betId}`;
  return (
    <OperationCard
      idTitle={t('casino.betId')}
      id={data.betId}
      createdAt={data.createdAt}
      MainDataComponent={<CasinoBetData slug={data.gameSlug} name={data.gameName} testID={testID} />}
      FooterComponent={<CasinoBetFooter {...data} testID={testID} />}
      testID={testID}
    />
  );
}

type DataProps = { slug: string | null | undefined; name: string | null | undefined; testID: string };

function CasinoBetData({ slug, name, testID }: DataProps) {
  const openGame = () => {
    if (!slug || !rootNavigationRef.isReady()) return;
    // Resets the menu to its first screen: the way back from the game does not lead through the history.
    rootNavigationRef.navigate(
      MainStackRoutes.TabBar,
      { screen: TabBarRoutes.Menu, params: { screen: MenuStackRoutes.Menu, pop: true } },
      { pop: true },
    );
    openGamePage(slug);
  };
  return (
    <Button
      type={ButtonType.Link}
      title={name ?? ''}
      onPress={openGame}
      containerStyle={styles.game}
      testID={`${testID}.game.link`}
    />
  );
}

type FooterProps = Pick<CasinoBet, 'betAmount' | 'winAmount'> & { testID: string };

function CasinoBetFooter({ betAmount, winAmount, testID }: FooterProps) {
  const { t } = useTranslation('bets');
  const currency = useCurrency();
  return (
    <View style={[styles.footer, useRowWrap()]} testID={`${testID}.bet.container`}>
      <Text style={styles.label} testID={`${testID}.bet.label`}>
        {t('amount')}:{' '}
      </Text>
      <Text style={styles.amount} testID={`${testID}.bet.value`}>
        {betAmount == null ? '–' : formatMoney(betAmount, currency)}{' '}
        <Text testID={`${testID}.bet.arrow`}>→ {formatMoney(winAmount ?? 0, currency)}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  game: { alignSelf: 'flex-start' },
  footer: { flexDirection: 'row', alignItems: 'flex-end', paddingTop: 8 },
  label: { ...Typography.Info, color: COLORS.Gray[60] },
  amount: { ...Typography.TitleBold, flexShrink: 1, color: COLORS.Text.Primary },
});
