import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BonusStatus, type PromoPageItem } from '@/entities/bonus';
import { GameItemSkeleton, GameTile, useGamesById } from '@/entities/games';
import { MainStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Gradient, HeaderFooterIcon, Typography } from '@/shared/ui';

type Props = Pick<PromoPageItem, 'status'> & {
  gameIds: number[];
  /** Called before a game opens. */
  onGamePress: () => void;
};

const MAX_GAMES = 10;
const TILE_WIDTH = 100;

/** The games in which the free spins can be played. Renders nothing until they are known. */
export function PromoModalGames({ status, gameIds, onGamePress }: Props) {
  const { t } = useTranslation(['promo', 'errorPlaceholder']);
  const navigation = useNavigation();
  const isAwaiting = status === BonusStatus.AWAITING_FS;
  const isPlayable = status === BonusStatus.ACTIVE_FS;
  const { data: games, loading, refetch } = useGamesById(isPlayable ? gameIds.slice(0, MAX_GAMES) : []);

  if (!(isAwaiting || isPlayable) || gameIds.length === 0 || games?.length === 0) return null;
  return (
    <View>
      <HeaderFooterIcon color={COLORS.Background.Card} />
      <Text style={styles.title}>
        {t(isAwaiting ? 'promo:freespin.processingBonus' : 'promo:availableGames')}
      </Text>
      {!games && !loading && !isAwaiting ? (
        <View style={styles.failure}>
          <Text style={styles.failureText}>{t('errorPlaceholder:defaultDescription')}</Text>
          <Button
            type={ButtonType.Secondary}
            title={t('errorPlaceholder:defaultRetryButton')}
            onPress={() => void refetch().catch(() => {})}
            testID="promoModal.games.retry"
          />
        </View>
      ) : (
        <View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
            {games?.map((game, index) => (
              <GameTile
                key={game.gameId ?? `place-${index}`}
                game={game}
                width={TILE_WIDTH}
                onPress={() => {
                  onGamePress();
                  navigation.navigate(MainStackRoutes.Play, { slug: game.slug ?? '' });
                }}
              />
            )) ?? [0, 1, 2, 3].map((place) => <GameItemSkeleton key={place} width={TILE_WIDTH} />)}
          </ScrollView>
          <Gradient
            colors={[COLORS.Background.BodyTransparent, COLORS.Background.Body]}
            style={styles.fade}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.TitleBold, padding: 16, color: COLORS.Text.Primary },
  strip: { gap: 8, paddingLeft: 16, paddingRight: 60, paddingBottom: 16 },
  fade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 60, pointerEvents: 'none' },
  failure: { alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  failureText: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
});
