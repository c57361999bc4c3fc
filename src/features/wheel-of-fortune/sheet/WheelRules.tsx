import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, HtmlContent } from '@/shared/ui';
import { WHEEL_FONT } from '../style/theme';
import { WheelCard } from './WheelCard';

export const WheelRules = ({ rules }: { rules: string }) => (
  <WheelCard testID="wheel-rules">
    <ScrollView contentContainerStyle={styles.content}>
      <HtmlContent allowFontScaling={false} baseStyle={styles.text} html={rules} />
    </ScrollView>
  </WheelCard>
);

const styles = StyleSheet.create({
  content: { padding: 16 },
  text: { fontFamily: WHEEL_FONT.regular, fontSize: 14, lineHeight: 20, color: COLORS.Text.Primary },
});
