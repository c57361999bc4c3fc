import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FavoriteSwitcher, type GameV2, getGamePicture, useGames } from '@/entities/games';
import { useAuth } from '@/entities/session';
import { type GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { sendAppMetricaGameOpenEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { COLORS, GAME_IMAGE_FALLBACK, READABLE_WIDTH, Screen } from '@/shared/ui';
import { NoGames } from '../ui/NoGames';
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
  const reader = useGames({ slug });
  const [game] = reader.games;

  const name = game?.name;
  useEffect(() => {
    if (name) sendAppMetricaGameOpenEvent(name);
  }, [name]);

  return (
    <Screen
      isWide
      header={{
        title: name ?? '',
        goBack: () => navigation.popTo(GamesStackRoutes.Games),
        rightView: isAuth && game && <FavoriteSwitcher gameId={game.gameId} />,
        testID: 'game-screen.header',
      }}
      load={reader}
      isEmpty={(games) => games.length === 0}
      empty={<NoGames title={t('gameNotFound')} />}
      contentStyle={styles.content}
      testID="game-screen"
    >
      {([found]) => found && <Page game={found} />}
    </Screen>
  );
}

function Page({ game }: { game: GameV2 }) {
  const picture = getGamePicture(game);
  const isWide = useWindowDimensions().width >= WIDE;
  return (
    <>
      <View style={isWide ? styles.columns : styles.rows}>
        <View style={[styles.window, isWide && styles.square]}>
          <Image
            aria-hidden
            source={picture ? { uri: picture } : GAME_IMAGE_FALLBACK}
            resizeMode="cover"
            style={styles.picture}
          />
        </View>
        <View style={[styles.rows, isWide && styles.column]}>
          <Buttons game={game} />
          <Seo seo={game.seo} gameName={game.name ?? ''} provider={game.provider ?? ''} />
        </View>
      </View>
      <Favorites />
      {game.provider && <ProviderGames provider={game.provider} gameId={game.id} />}
    </>
  );
}

const PICTURE_HEIGHT = 286;
/** From this width on the picture has the buttons beside it. */
const WIDE = 600;

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 0 },
  rows: { gap: 16 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', paddingLeft: 16 },
  column: { flex: 1, maxWidth: READABLE_WIDTH },
  // Square pictures have the game's name at the bottom, so what does not fit is cut off at the top.
  window: { height: PICTURE_HEIGHT, justifyContent: 'flex-end', overflow: 'hidden' },
  square: { width: PICTURE_HEIGHT, borderRadius: 16 },
  picture: {
    width: '100%',
    minHeight: PICTURE_HEIGHT,
    aspectRatio: 1,
    backgroundColor: COLORS.Background.Card,
  },
});
