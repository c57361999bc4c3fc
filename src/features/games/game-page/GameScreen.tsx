import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { FavoriteSwitcher, type GameV2, getGamePicture, useGames } from '@/entities/games';
import { useAuth } from '@/entities/session';
import { type GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { sendAppMetricaGameOpenEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import {
  AdditionalHeader,
  COLORS,
  ErrorPlaceholder,
  GAME_IMAGE_FALLBACK,
  RefreshControl,
  Typography,
} from '@/shared/ui';
import { Buttons } from './Buttons';
import { Favorites } from './Favorites';
import { ProviderGames } from './ProviderGames';
import { Seo } from './Seo';

type Route = RouteProp<GamesStackParamList, typeof GamesStackRoutes.GameScreen>;

/** The page of one game: what it looks like, the ways to start it, and more to play. */
export function GameScreen() {
  const { t } = useTranslation('gameScreen');
  const { slug } = useRoute<Route>().params;
  const navigation = useNavigation<NativeStackNavigationProp<GamesStackParamList>>();
  const isAuth = useAuth((state) => state.isAuth);
  const { games, loading, failed, refetch } = useGames({ slug });
  const [game] = games;

  const name = game?.name;
  useEffect(() => {
    if (name) sendAppMetricaGameOpenEvent(name);
  }, [name]);

  return (
    <View style={styles.screen} testID="game-screen">
      <AdditionalHeader
        title={name ?? ''}
        goBack={() => navigation.popTo(GamesStackRoutes.Games)}
        rightView={isAuth && game && <FavoriteSwitcher gameId={game.gameId} />}
        testID="game-screen.header"
      />
      {game ? (
        <Page game={game} reload={refetch} />
      ) : failed ? (
        <ErrorPlaceholder onRetry={() => void refetch().catch(() => {})} testID="game-screen.error" />
      ) : (
        <View style={styles.centre}>
          {loading ? (
            <ActivityIndicator size="large" color={COLORS.Icons.Brand} />
          ) : (
            <Text style={styles.notFound}>{t('gameNotFound')}</Text>
          )}
        </View>
      )}
    </View>
  );
}

function Page({ game, reload }: { game: GameV2; reload: () => Promise<unknown> }) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await reload().catch(() => {});
    setRefreshing(false);
  };
  const picture = getGamePicture(game);
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void refresh()} />}
    >
      <View style={styles.window}>
        <Image
          aria-hidden
          source={picture ? { uri: picture } : GAME_IMAGE_FALLBACK}
          resizeMode="cover"
          style={styles.picture}
        />
      </View>
      <Buttons game={game} />
      <Seo seo={game.seo} gameName={game.name ?? ''} provider={game.provider ?? ''} />
      <Favorites />
      {game.provider && <ProviderGames provider={game.provider} gameId={game.id} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  notFound: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  content: { paddingBottom: 16, gap: 16 },
  // Square pictures bear the game's name below: what does not fit is cut off at the top.
  window: { height: 286, justifyContent: 'flex-end', overflow: 'hidden' },
  picture: { width: '100%', minHeight: 286, aspectRatio: 1, backgroundColor: COLORS.Background.Card },
});
