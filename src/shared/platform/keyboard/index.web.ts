import type { ComponentType, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type {
  KeyboardAvoidingViewProps,
  KeyboardAwareScrollViewProps,
  KeyboardProviderProps,
  KeyboardStickyViewProps,
} from 'react-native-keyboard-controller';

// A browser makes room for the keyboard and keeps the focused field in sight by itself. What tells the phone's
// components how, these ignore.

export const KeyboardProvider = ({ children }: KeyboardProviderProps): ReactNode => children;
export const KeyboardAwareScrollView = ScrollView as ComponentType<KeyboardAwareScrollViewProps>;
export const KeyboardAvoidingView = View as ComponentType<KeyboardAvoidingViewProps>;
export const KeyboardStickyView = View as ComponentType<KeyboardStickyViewProps>;

export const letKeyboardCover = () => () => {};
