import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../theme';
import { Gradient } from './Gradient';

type Props = { children?: ReactNode; contentStyle?: StyleProp<ViewStyle>; testID?: string };

/** A card whose thin border fades from nothing at the top right into the brand colour at the bottom left. */
export const GradientBorder = ({ children, contentStyle, testID }: Props) => (
  <Gradient
    angle="to bottom left"
    colors={[`${COLORS.Buttons.Brand}00`, COLORS.Buttons.Brand]}
    style={styles.frame}
  >
    <View style={[styles.content, contentStyle]} testID={testID}>
      {children}
    </View>
  </Gradient>
);

const styles = StyleSheet.create({
  frame: { borderRadius: 16 },
  content: { flexGrow: 1, margin: 1, borderRadius: 15, backgroundColor: COLORS.Background.Body },
});
