import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** The box around everything below the navigation container. It handles no gestures. */
export const TwoFingerSwipeHandler = ({ children, style }: Props) => <View style={style}>{children}</View>;
