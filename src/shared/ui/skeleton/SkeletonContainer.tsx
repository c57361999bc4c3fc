import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  loading?: boolean;
  skeleton?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Shows the skeleton while loading, then the content, in the same box. @public */
export const SkeletonContainer = ({ loading = false, skeleton, children, style }: Props) => (
  <View style={style}>{loading && skeleton ? skeleton : children}</View>
);
