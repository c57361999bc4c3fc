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

const hideKeyboard = () => Keyboard.dismiss();

/** The root of a form screen: a tap on empty space hides the keyboard, controls take their own touches first. */
export const DismissKeyboardView = ({ children, style, testID }: Props) => (
  <TouchableWithoutFeedback accessible={false} onPress={hideKeyboard}>
    <View style={[styles.fill, style]} testID={testID}>
      {children}
    </View>
  </TouchableWithoutFeedback>
);

/** The same for the content of a scroll view. */
export const DismissKeyboardScrollContent = ({ children, style }: Omit<Props, 'testID'>) => (
  <TouchableWithoutFeedback accessible={false} onPress={hideKeyboard}>
    <View style={[styles.grow, style]}>{children}</View>
  </TouchableWithoutFeedback>
);

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });
