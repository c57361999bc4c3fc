import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, NativeVideoPlayer, PlayIcon } from '@/shared/ui';

type Props = { videoUrl: string; previewImageUrl?: string };

/** A guide's video. It waits behind its picture; without one it plays at once. */
export function VideoGuidePreview({ videoUrl, previewImageUrl }: Props) {
  const { t } = useTranslation('promo');
  const [isPlaying, setPlaying] = useState(!previewImageUrl);
  const [hasEnded, setEnded] = useState(false);
  return (
    <View style={styles.box}>
      {isPlaying ? (
        <NativeVideoPlayer
          uri={videoUrl}
          paused={hasEnded}
          controls
          onEnd={() => setEnded(true)}
          style={styles.fill}
        />
      ) : (
        <>
          <Image aria-hidden source={{ uri: previewImageUrl }} resizeMode="cover" style={styles.fill} />
          <Pressable
            role="button"
            accessibilityLabel={t('actions.play')}
            onPress={() => setPlaying(true)}
            style={({ pressed }) => [styles.play, pressed && styles.pressed]}
            testID="paymentGuide.play"
          >
            <PlayIcon />
          </Pressable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    aspectRatio: 16 / 9,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.Background.Black,
  },
  fill: StyleSheet.absoluteFill,
  play: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: COLORS.Buttons.Brand,
  },
  pressed: { backgroundColor: COLORS.Buttons.BrandClick },
});
