import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

/** The wheel is one picture with its texts: they keep their size whatever the system's font size is. */
export const WheelText = (props: TextProps & { ref?: Ref<Text> }) => (
  <Text allowFontScaling={false} {...props} />
);
