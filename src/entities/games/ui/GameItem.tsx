import { memo, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS, GAME_IMAGE_FALLBACK, Typography } from '@/shared/ui';
import type { GameV2 } from '../gameV2';
import { isDemoAllowed } from '../launch/demoRule';
import { playDemo, playGame } from '../launch/playGame';
import { GameTagBadges } from './GameTagBadges';
import { PlayOverlay } from './PlayOverlay';

type Props = { game: GameV2; width: number };

/** The address of a game's picture, empty when it has none. */
export const getGamePicture = ({ icon, providerIcon }: Pick<GameV2, 'icon' | 'providerIcon'>): string =>
  icon?.url || providerIcon || '';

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
    <View style={{ width }}>
      <Pressable
        role="button"
        accessibilityLabel={[game.name, game.provider].filter(Boolean).join(', ')}
        onPress={() => (isDemoAllowed(game) ? setChosen(game.id) : playGame(game))}
        testID={`game-card.${game.slug}`}
      >
        <GamePicture uri={getGamePicture(game)} width={width} />
      </Pressable>
      {chosen === game.id && (
        <View style={[styles.overlay, { height: width }]}>
          <PlayOverlay width={width} onPlay={choose(playGame)} onDemo={choose(playDemo)} onClose={close} />
        </View>
      )}
      <GameTagBadges tags={game.customTags} />
      <View aria-hidden style={styles.texts}>
        <Text numberOfLines={1} style={styles.provider}>
          {game.provider}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {game.name}
        </Text>
      </View>
    </View>
  );
});

/** A new picture starts empty: the one of the game before never shows under another name. */
function GamePicture({ uri, width }: { uri: string; width: number }) {
  const [failed, setFailed] = useState<string>();
  const hasPicture = !!uri && failed !== uri;
  return (
    <Image
      key={uri}
      source={hasPicture ? { uri } : GAME_IMAGE_FALLBACK}
      onError={() => setFailed(uri)}
      style={[styles.picture, { width, height: width }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 16, backgroundColor: COLORS.Background.Card },
  overlay: { position: 'absolute', top: 0, left: 0, right: 0 },
  texts: { marginTop: 4 },
  provider: { ...Typography.Info, color: COLORS.Text.Info },
  name: { ...Typography.ButtonSemibold, color: COLORS.Text.Primary },
});
