import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

/** The wheel and its texts form one picture, so they ignore the system's font size. */
export const WheelText = (props: TextProps & { ref?: Ref<Text> }) => (
  <Text allowFontScaling={false} {...props} />
);
