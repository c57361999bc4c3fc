import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { fetchGame, openGamePage, playGame } from '@/entities/games';
import { errorReporting } from '@/shared/platform/errorReporting';

type Win = { slug?: string | null };

/** Opens the game of a win, which has to be looked up first. `openingWin` is the win that is being opened. */
export function useNavigateToGame<Item extends Win>() {
  const navigation = useNavigation();
  const isOpening = useRef(false);
  const [openingWin, setOpeningWin] = useState<Item>();

  const navigateToGame = async (win: Item): Promise<void> => {
    const { slug } = win;
    if (!slug || isOpening.current) return;
    isOpening.current = true;
    setOpeningWin(win);
    const game = await fetchGame(slug).catch((error: unknown) => {
      errorReporting.captureException(error);
      return undefined;
    });
    isOpening.current = false;
    setOpeningWin(undefined);
    // The player has left the screen meanwhile.
    if (!navigation.isFocused()) return;
    if (game) playGame(game);
    // The game's own page looks it up again and shows the error.
    else openGamePage(slug);
  };

  return { navigateToGame, openingWin };
}
