import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient } from '@/shared/ui';
import { CARD_RADIUS, WHEEL_COLORS } from '../style/theme';

type Props = { children: ReactNode; innerStyle?: StyleProp<ViewStyle>; testID?: string };

/** The panel of the rules and of earlier results. */
export function WheelCard({ children, innerStyle, testID }: Props) {
  const marginBottom = Math.max(useSafeAreaInsets().bottom, 24);
  return (
    <Gradient
      angle={180}
      colors={[WHEEL_COLORS.brand, WHEEL_COLORS.brandTransparent]}
      style={[styles.frame, { marginBottom }]}
      testID={testID}
    >
      <View style={styles.band}>
        <View style={[styles.panel, innerStyle]}>{children}</View>
      </View>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1, marginHorizontal: 16, padding: 1, borderRadius: CARD_RADIUS },
  band: {
    flexShrink: 1,
    padding: 8,
    borderRadius: CARD_RADIUS - 1,
    backgroundColor: WHEEL_COLORS.surface,
  },
  panel: {
    flexShrink: 1,
    borderRadius: CARD_RADIUS,
    overflow: 'hidden',
    backgroundColor: WHEEL_COLORS.panel,
  },
});
