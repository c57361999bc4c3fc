import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

type Props = { text: string; style?: StyleProp<TextStyle>; onWidth: (width: number) => void };

/** Measures the width of a text on one line without showing it. Works in every browser too. */
export const TextWidth = ({ text, style, onWidth }: Props) => (
  <View aria-hidden style={styles.line}>
    <Text style={style} onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: -10_000,
    width: 10_000,
    flexDirection: 'row',
    opacity: 0,
    pointerEvents: 'none',
  },
});
