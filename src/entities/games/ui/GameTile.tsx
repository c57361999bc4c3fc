import { type ReactNode, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS, GAME_IMAGE_FALLBACK, Typography } from '@/shared/ui';
import type { GameV2 } from '../gameV2';
import { GameTagBadges } from './GameTagBadges';
import { isNarrow } from './itemSize';

type Props = {
  game: Pick<GameV2, 'name' | 'provider' | 'slug' | 'icon' | 'providerIcon' | 'customTags'>;
  width: number;
  onPress: () => void;
  /** Covers the picture. */
  overlay?: ReactNode;
};

/** The address of a game's picture, empty when it has none. */
export const getGamePicture = ({ icon, providerIcon }: Pick<GameV2, 'icon' | 'providerIcon'>): string =>
  icon?.url || providerIcon || '';

/** How a game looks in every list. What a press does is the caller's; in lists of games take `GameItem`. */
export const GameTile = ({ game, width, onPress, overlay }: Props) => (
  <View style={{ width }}>
    <Pressable
      role="button"
      accessibilityLabel={[game.name, game.provider].filter(Boolean).join(', ')}
      onPress={() => onPress()}
      testID={`game-card.${game.slug}`}
    >
      <GamePicture uri={getGamePicture(game)} width={width} />
    </Pressable>
    {overlay && <View style={[styles.overlay, { height: width }]}>{overlay}</View>}
    {!(overlay && isNarrow(width)) && <GameTagBadges tags={game.customTags} />}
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
