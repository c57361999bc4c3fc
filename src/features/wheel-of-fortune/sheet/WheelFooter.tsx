import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Gradient, PressableOpacity } from '@/shared/ui';
import { ResultsGlyph, RulesGlyph } from '../style/glyphs';
import { WHEEL_COLORS, WHEEL_FONT } from '../style/theme';
import { WheelText } from '../style/WheelText';

type Props = {
  withRules: boolean;
  disabled: boolean;
  onOpenRules: () => void;
  onOpenResults: () => void;
};

export function WheelFooter({ withRules, disabled, onOpenRules, onOpenResults }: Props) {
  const { t } = useTranslation('wheel');
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, 12);
  const link = (name: 'rules' | 'results', glyph: ReactElement, onPress: () => void) => (
    <PressableOpacity
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={[styles.link, disabled && styles.disabled]}
      testID={`wheel-${name}-button`}
    >
      {glyph}
      <WheelText style={styles.label}>{t(name)}</WheelText>
    </PressableOpacity>
  );
  return (
    <Gradient angle={180} colors={WHEEL_COLORS.footerFade} style={[styles.footer, { paddingBottom }]}>
      {withRules ? link('rules', <RulesGlyph />, onOpenRules) : <View />}
      {link('results', <ResultsGlyph />, onOpenResults)}
    </Gradient>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 8, paddingHorizontal: 16 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disabled: { opacity: 0.5 },
  label: { fontFamily: WHEEL_FONT.regular, fontSize: 12, lineHeight: 16, color: COLORS.Text.Info },
});
