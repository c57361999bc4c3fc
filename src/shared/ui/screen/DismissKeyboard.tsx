import type { ReactNode } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle>; testID?: string };

const DismissKeyboard = ({ children, style, testID }: Props) => (
  <TouchableWithoutFeedback accessible={false} focusable={false} onPress={() => Keyboard.dismiss()}>
    <View style={style} testID={testID}>
      {children}
    </View>
  </TouchableWithoutFeedback>
);

/** The root of a form screen: a tap on empty space hides the keyboard. @public */
export const DismissKeyboardView = ({ style, ...props }: Props) => (
  <DismissKeyboard style={[styles.fill, style]} {...props} />
);

/** The same for the content of a scroll view. @public */
export const DismissKeyboardScrollContent = ({ style, ...props }: Props) => (
  <DismissKeyboard style={[styles.grow, style]} {...props} />
);

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });
