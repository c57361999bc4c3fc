import type { ReactNode } from 'react';
import { PixelRatio, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS, Typography } from '@/shared/ui';
import type { GameV2 } from '../gameV2';
import { GamePicture } from './GamePicture';
import { GameTagBadges } from './GameTagBadges';
import { isNarrow } from './itemSize';

type Props = {
  game: Pick<GameV2, 'name' | 'provider' | 'slug' | 'icon' | 'providerIcon' | 'customTags'>;
  width: number;
  onPress: () => void;
  /** Covers the picture. */
  overlay?: ReactNode;
};

/** The look of a game in every list. The caller handles presses; lists of games use `GameItem`. */
export const GameTile = ({ game, width, onPress, overlay }: Props) => (
  <View style={{ width }}>
    <Pressable
      role="button"
      accessibilityLabel={[game.name, game.provider].filter(Boolean).join(', ')}
      onPress={() => onPress()}
      testID={`game-card.${game.slug}`}
    >
      <GamePicture game={game} width={width} />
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

const GAP = 4;

/** The height of the picture with the two lines below it, for placeholders too. */
export const getTileHeight = (width: number): number =>
  width +
  GAP +
  PixelRatio.getFontScale() * (Typography.Info.lineHeight + Typography.ButtonSemibold.lineHeight);

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, right: 0 },
  texts: { marginTop: GAP },
  provider: { ...Typography.Info, color: COLORS.Text.Info },
  name: { ...Typography.ButtonSemibold, color: COLORS.Text.Primary },
});
