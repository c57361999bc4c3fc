import type { ReactNode, Ref } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { TooltipIcon } from '../icons';
import { COLORS } from '../theme';

type Props = {
  ref?: Ref<View>;
  visible?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  top?: DimensionValue;
  left?: number;
  right?: number;
  bottom?: DimensionValue;
  /** Centres the bubble and its arrow in the parent, in place of `left` and `right`. */
  centering?: boolean;
  arrowPlacement?: 'bottom' | 'top';
  iconPositionLeft?: number;
  iconPositionRight?: number;
  testID?: string;
};

/** A bubble with an arrow that floats over its parent's surroundings. */
export function Tooltip({
  ref,
  visible,
  children,
  style,
  top,
  left,
  right,
  bottom,
  centering,
  arrowPlacement = 'bottom',
  iconPositionLeft,
  iconPositionRight,
  testID,
}: Props) {
  const { width } = useWindowDimensions();
  if (!visible) return null;
  return (
    <View
      ref={ref}
      style={[
        styles.bubble,
        { maxWidth: width - 16 },
        style,
        centering ? { alignSelf: 'center', top, bottom } : { top, left, right, bottom },
      ]}
      testID={testID}
    >
      {children}
      <View
        style={[
          styles.arrow,
          arrowPlacement === 'top' ? styles.arrowOnTop : styles.arrowBelow,
          centering ? styles.arrowCentred : { left: iconPositionLeft, right: iconPositionRight },
        ]}
      >
        <TooltipIcon />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    zIndex: 1,
    padding: 12,
    borderRadius: 16,
    backgroundColor: COLORS.Background.Tag,
  },
  arrow: { position: 'absolute' },
  arrowOnTop: { top: -6, transform: [{ rotate: '180deg' }] },
  arrowBelow: { bottom: -6 },
  arrowCentred: { alignSelf: 'center' },
});
