import { memo, useState } from 'react';
import type { GameV2 } from '../gameV2';
import { isDemoAllowed } from '../launch/demoRule';
import { playDemo, playGame } from '../launch/playGame';
import { GameTile } from './GameTile';
import { PlayOverlay } from './PlayOverlay';

type Props = { game: GameV2; width: number };

/**
 * A game in a list. Where its demo may be played, the first press offers the choice. Lists reuse tiles for other
 * games, so what belongs to one game is kept by that game.
 */
export const GameItem = memo(({ game, width }: Props) => {
  const [chosen, setChosen] = useState<GameV2['id']>();
  const close = () => setChosen(undefined);
  const choose = (start: typeof playGame) => () => {
    close();
    start(game);
  };
  return (
    <GameTile
      game={game}
      width={width}
      onPress={() => (isDemoAllowed(game) ? setChosen(game.id) : playGame(game))}
      overlay={
        chosen === game.id && (
          <PlayOverlay width={width} onPlay={choose(playGame)} onDemo={choose(playDemo)} onClose={close} />
        )
      }
    />
  );
});
