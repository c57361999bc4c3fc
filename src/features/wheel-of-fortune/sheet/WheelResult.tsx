import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SpinGrantStatus } from '@/shared/api/federated';
import { useTranslation } from '@/shared/i18n';
import { COLORS, gradientStyle, PressableOpacity, ServerPicture, useStepFocus } from '@/shared/ui';
import { wheelNoPrizePicture, wheelWinPicture } from '@/shared/ui/images';
import { isWin, type SpinResult, sectorTitle } from '../model';
import { CloseGlyph } from '../style/glyphs';
import { WHEEL_COLORS, WHEEL_FONT } from '../style/theme';
import { WheelAlert } from '../style/WheelAlert';
import { WheelText } from '../style/WheelText';
import { useResultShown } from './useResultShown';

type Props = { spin: SpinResult; onAction: () => void; onClose: () => void };

/** The result of a spin. */
export function WheelResult({ spin, onAction, onClose }: Props) {
  const { t } = useTranslation('wheel');
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, 24);
  const noteLayout = useResultShown(spin.spinId);
  const { wheel, sector, grantStatus } = spin;
  const hasWon = isWin(spin);
  const title = hasWon ? wheel?.winText || t('winTitle') : wheel?.noPrizeText || t('noPrizeTitle');
  const button = hasWon ? wheel?.buttonTitleWin : wheel?.buttonTitleNoPrize;
  const titleRef = useStepFocus('result');
  return (
    <View onLayout={noteLayout} style={styles.screen} testID={`wheel-result-${hasWon ? 'win' : 'no-prize'}`}>
      <ScrollView bounces={false} contentContainerStyle={[styles.content, { paddingBottom }]}>
        <Animated.View entering={ZoomIn.duration(300)} style={styles.picture}>
          <Image
            source={hasWon ? wheelWinPicture : wheelNoPrizePicture}
            resizeMode="contain"
            style={styles.filling}
          />
        </Animated.View>
        <WheelText
          ref={titleRef}
          role="heading"
          style={[styles.title, hasWon && styles.win]}
          testID="wheel-result-title"
        >
          {title}
        </WheelText>
        {sector && (
          <View style={styles.prize}>
            {sector.iconUrl ? <ServerPicture uri={sector.iconUrl} width={32} /> : null}
            <WheelText style={styles.prizeName} testID="wheel-result-prize">
              {sectorTitle(sector)}
            </WheelText>
          </View>
        )}
        {hasWon && grantStatus === SpinGrantStatus.Failed && <WheelAlert>{t('grantFailed')}</WheelAlert>}
        <Pressable
          role="button"
          onPress={onAction}
          style={({ pressed }) => [styles.button, hasWon && styles.lit, pressed && styles.pressed]}
          testID="wheel-result-button"
        >
          <WheelText style={styles.buttonLabel}>{button || t('close')}</WheelText>
        </Pressable>
      </ScrollView>
      <PressableOpacity
        aria-label={t('close')}
        hitSlop={12}
        onPress={onClose}
        style={styles.close}
        testID="wheel-result-close"
      >
        <CloseGlyph />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flexShrink: 1 },
  content: { alignItems: 'center', gap: 12, paddingTop: 40, paddingHorizontal: 16 },
  close: { position: 'absolute', top: 16, right: 16 },
  picture: { width: '80%', aspectRatio: 24 / 17 },
  filling: { width: '100%', height: '100%' },
  title: {
    fontFamily: WHEEL_FONT.bold,
    fontWeight: '700',
    fontSize: 28,
    lineHeight: 36,
    textAlign: 'center',
    color: COLORS.Text.Primary,
  },
  win: { color: WHEEL_COLORS.goldLight },
  // A name of two lines needs the whole width, so its icon moves above it.
  prize: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  prizeName: {
    flexShrink: 1,
    fontFamily: WHEEL_FONT.bold,
    fontWeight: '700',
    fontSize: 20,
    lineHeight: 24,
    textAlign: 'center',
    color: COLORS.Gray[90],
  },
  button: {
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: 54,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: WHEEL_COLORS.brand,
  },
  lit: gradientStyle({ colors: WHEEL_COLORS.buttonGradient }),
  pressed: { opacity: 0.85 },
  buttonLabel: {
    fontFamily: WHEEL_FONT.semibold,
    fontWeight: '600',
    fontSize: 18,
    lineHeight: 22,
    textAlign: 'center',
    color: COLORS.Text.Secondary,
  },
});
