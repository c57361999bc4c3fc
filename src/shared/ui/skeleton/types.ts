import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PulsingViewProps = {
  shape?: ViewStyle;
  /** Applied last, also after the pulse. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
