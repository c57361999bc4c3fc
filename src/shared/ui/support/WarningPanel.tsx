import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../theme';

type Props = {
  announcement: string | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  testID?: string;
};

/**
 * The box of a warning, read aloud when it appears. Browsers read an alert by themselves; phones need an
 * announcement.
 */
export function WarningPanel({ announcement, style, children, testID }: Props) {
  useEffect(() => {
    if (announcement) AccessibilityInfo.announceForAccessibility(announcement);
  }, [announcement]);
  return (
    <View role="alert" style={[styles.panel, style]} testID={testID}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: COLORS.Background.Attention },
});
