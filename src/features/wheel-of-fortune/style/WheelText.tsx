import { Text, type TextProps } from 'react-native';

/** The wheel is one picture with its texts: they keep their size whatever the system's font size is. */
export const WheelText = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
