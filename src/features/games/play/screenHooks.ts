import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { GameV2 } from '@/entities/games';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { sendAppMetricaGameOpenEvent } from '@/shared/analytics';
import { letKeyboardCover } from '@/shared/platform/keyboard';

/** The keyboard covers the game instead of resizing it: a resized page would reload its layout. */
export const useKeyboardOverGame = (): void => useFocusEffect(letKeyboardCover);

/** Reloads the profile when the player leaves a game, which has changed the balance. */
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

/** Reports the game to the analytics and shows its name as the screen's title. */
export function useToldGame(game: Pick<GameV2, 'gameId' | 'name'> | undefined): void {
  const navigation = useNavigation();
  const { gameId, name } = game ?? {};
  useEffect(() => navigation.setOptions({ title: name ?? '' }), [navigation, name]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: two games may share a name
  useEffect(() => {
    if (name) sendAppMetricaGameOpenEvent(name);
  }, [gameId, name]);
}
