import { Pressable, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';
import { isNarrow } from './itemSize';

type Props = { width: number; onPlay: () => void; onDemo: () => void; onClose: () => void };

/** The choice between money and demo, over the picture of a tile. */
export function PlayOverlay({ width, onPlay, onDemo, onClose }: Props) {
  const { t } = useTranslation('gameScreen');
  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(200)}
      style={[styles.overlay, isNarrow(width) && styles.narrow]}
      testID="game-card.overlay"
    >
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <Button
        title={t('play')}
        onPress={onPlay}
        containerStyle={[styles.play, { width: width - (isNarrow(width) ? 8 : 16) }]}
        testID="game-card.play"
      />
      <Button
        type={ButtonType.Link}
        title={t('demo')}
        onPress={onDemo}
        textStyle={styles.demo}
        testID="game-card.demo"
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 24,
    paddingBottom: 8,
    borderRadius: 16,
    backgroundColor: COLORS.Opacity.Blur[80],
  },
  narrow: { gap: 8 },
  play: { paddingHorizontal: 2 },
  // The picture shows through, and the brand's colour would be hard to read on it.
  demo: { ...Typography.ButtonSemibold, color: COLORS.Text.Primary, textDecorationLine: 'none' },
});
