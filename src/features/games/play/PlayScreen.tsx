import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { usePlayedGame } from '@/entities/games';
import { useAuth } from '@/entities/session';
import type { MainStackParamList, MainStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Loaded, Screen } from '@/shared/ui';
import { NoGames } from '../ui/NoGames';
import { GamePage } from './GamePage';
import { InGameOverlay } from './quick-actions/InGameOverlay';
import { useKeyboardOverGame, useRefreshProfileOnGameExit, useToldGame } from './screenHooks';

/** A running game. */
export function PlayScreen() {
  const { t } = useTranslation('gameScreen');
  const { params = {} } = useRoute<RouteProp<MainStackParamList, typeof MainStackRoutes.Play>>();
  const isDemo = params.demo === true;
  const { game, ...load } = usePlayedGame(params);
  const epoch = useAuth((state) => state.epoch);
  const { config } = useAppConfig();
  const isFocused = useIsFocused();
  useToldGame(game);
  useKeyboardOverGame();
  useRefreshProfileOnGameExit();

  return (
    <Screen scrolls={false} isWide contentStyle={styles.ground} testID="playScreen">
      <Loaded
        load={load}
        isEmpty={([found]) => !found?.externalId}
        empty={<NoGames title={t('gameNotFound')} />}
        testID="playScreen"
      >
        {([found]) =>
          found && (
            <GamePage
              // Another game needs another page, and so does the same one for another player. A demo continues.
              key={[found.aggregator, found.externalId, isDemo || epoch].join()}
              game={found}
              isDemo={isDemo}
              isFocused={isFocused}
            />
          )
        }
      </Loaded>
      {/* Present from the start: it is the way out of a game that does not load. */}
      {config?.quickActionMenu && <InGameOverlay gameId={game?.gameId} testID="playScreen.overlay" />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.Background.Body },
});
