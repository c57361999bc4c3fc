import { Children, Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { DotIcon } from '../icons';
import { SkeletonColor } from '../skeleton/Skeleton';
import { COLORS } from '../theme';

type Props = Omit<ViewProps, 'style'> & {
  children?: ReactNode;
  /** A line after every child but the last; an empty child counts. */
  divided?: boolean;
  /** Two notches on the last divider, as on a ticket. */
  withDot?: boolean;
  padding?: number;
  /** Colour behind the card, in which the notches are drawn. */
  dotColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The rounded card that stacks its children. */
export function Panel({
  children,
  divided,
  withDot,
  padding = 16,
  dotColor = COLORS.Background.Body,
  containerStyle,
  ...view
}: Props) {
  const count = Children.count(children);
  const dots = (
    <>
      <DotIcon color={dotColor} style={[styles.dot, { left: -padding - 4 }]} />
      <DotIcon color={dotColor} style={[styles.dot, { right: -padding - 4 }]} />
    </>
  );
  return (
    <View {...view} style={[styles.card, containerStyle, { padding }]}>
      <SkeletonColor.Provider value={COLORS.Opacity.White[20]}>
        {divided
          ? Children.map(children, (child, index) => (
              <Fragment>
                {child}
                {index < count - 1 && (
                  <View style={styles.divider}>{withDot && index === count - 2 && dots}</View>
                )}
              </Fragment>
            ))
          : children}
      </SkeletonColor.Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.Background.Card, borderRadius: 16 },
  divider: { height: 1, backgroundColor: COLORS.Divider.Standard },
  dot: { position: 'absolute', top: -4 },
});
