import { memo, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/ui';
import type { GameV2 } from '../gameV2';
import { isDemoAllowed } from '../launch/demoRule';
import { playDemo, playGame } from '../launch/playGame';
import { GameTile } from './GameTile';
import { PlayOverlay } from './PlayOverlay';

type Props = { game: GameV2; width: number };

/**
 * A game in a list. During fast scrolling a list recycles its tiles faster than a cheap phone can render games, so a
 * tile stays a blank card until there is time.
 */
export const GameItem = memo(({ game, width }: Props) => {
  const drawn = useDeferredValue(game);
  const isBehind = drawn.id !== game.id;
  return (
    <View>
      <View style={[styles.card, { width, height: width }]} />
      <View aria-hidden={isBehind} style={isBehind && styles.behind}>
        <PlayableTile game={drawn} width={width} />
      </View>
    </View>
  );
});

/**
 * Where a game's demo may be played, the first press offers the choice. Lists recycle tiles, so state belongs to one
 * game and not to the tile.
 */
const PlayableTile = memo(({ game, width }: Props) => {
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

const styles = StyleSheet.create({
  card: { position: 'absolute', borderRadius: 16, backgroundColor: COLORS.Background.Card },
  behind: { opacity: 0, pointerEvents: 'none' },
});
