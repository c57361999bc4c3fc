import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, PressableOpacity, useStepFocus } from '@/shared/ui';
import { BackGlyph, CloseGlyph } from '../style/glyphs';
import { WHEEL_FONT } from '../style/theme';
import { WheelText } from '../style/WheelText';

type Props = { title: string; onClose: () => void; onBack?: () => void; closeHidden?: boolean };

export function WheelHeader({ title, onClose, onBack, closeHidden }: Props) {
  const { t } = useTranslation('wheel');
  const titleRef = useStepFocus(title);
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        {onBack && (
          <PressableOpacity
            aria-label={t('back')}
            hitSlop={12}
            onPress={onBack}
            style={styles.button}
            testID="wheel-back-button"
          >
            <BackGlyph />
          </PressableOpacity>
        )}
      </View>
      <WheelText ref={titleRef} role="heading" numberOfLines={2} style={styles.title} testID="wheel-title">
        {title}
      </WheelText>
      <View style={styles.side}>
        {!closeHidden && (
          <PressableOpacity
            aria-label={t('close')}
            hitSlop={12}
            onPress={onClose}
            style={styles.button}
            testID="wheel-close-button"
          >
            <CloseGlyph />
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, padding: 16 },
  side: { width: 24, height: 24 },
  button: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  title: {
    flex: 1,
    fontFamily: WHEEL_FONT.bold,
    fontSize: 20,
    lineHeight: 24,
    textAlign: 'center',
    color: COLORS.Text.Primary,
  },
});
