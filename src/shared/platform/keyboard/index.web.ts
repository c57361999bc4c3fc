import type { ComponentType, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type {
  KeyboardAvoidingViewProps,
  KeyboardAwareScrollViewProps,
  KeyboardProviderProps,
  KeyboardStickyViewProps,
} from 'react-native-keyboard-controller';

// A browser resizes for the keyboard and scrolls to the focused field by itself, so these components ignore the
// properties for phones.

export const KeyboardProvider = ({ children }: KeyboardProviderProps): ReactNode => children;
export const KeyboardAwareScrollView = ScrollView as ComponentType<KeyboardAwareScrollViewProps>;
export const KeyboardAvoidingView = View as ComponentType<KeyboardAvoidingViewProps>;
export const KeyboardStickyView = View as ComponentType<KeyboardStickyViewProps>;

export const letKeyboardCover = () => () => {};
