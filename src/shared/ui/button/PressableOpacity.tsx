import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/**
 * For everything pressable that is no `Button`. It dims while pressed; screen readers call it a button by default.
 */
export const PressableOpacity = ({ style, ...props }: Props) => (
  <Pressable role="button" {...props} style={({ pressed }) => [style, pressed && styles.pressed]} />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
