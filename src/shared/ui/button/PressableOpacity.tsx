import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** Anything to press that is no `Button`. It dims while pressed; a screen reader calls it a button unless told otherwise. */
export const PressableOpacity = ({ style, ...props }: Props) => (
  <Pressable role="button" {...props} style={({ pressed }) => [style, pressed && styles.pressed]} />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
