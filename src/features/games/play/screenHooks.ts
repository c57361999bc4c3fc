import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { GameV2 } from '@/entities/games';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { sendAppMetricaGameOpenEvent } from '@/shared/analytics';
import { letKeyboardCover } from '@/shared/platform/keyboard';

/** The keyboard lies over a game: a page that grows smaller would draw itself anew. */
export const useKeyboardOverGame = (): void => useFocusEffect(letKeyboardCover);

/** Whoever comes back from a game sees what it has left him. */
export function useRefreshProfileOnGameExit(): void {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (useAuth.getState().isAuth) void useProfile.getState().loadProfile();
      }),
    [navigation],
  );
}

/** Names the game to the analytics and in the screen's title. */
export function useToldGame(game: Pick<GameV2, 'gameId' | 'name'> | undefined): void {
  const navigation = useNavigation();
  const { gameId, name } = game ?? {};
  useEffect(() => navigation.setOptions({ title: name ?? '' }), [navigation, name]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: two games may share a name
  useEffect(() => {
    if (name) sendAppMetricaGameOpenEvent(name);
  }, [gameId, name]);
}
