import {
  BottomTabBar,
  type BottomTabBarButtonProps,
  type BottomTabBarProps,
} from '@react-navigation/bottom-tabs';
import { Platform, Pressable, StyleSheet, View } from 'react-native';

export const TestableBottomTabBar = (props: BottomTabBarProps) => (
  <View testID="navigation.tabbar.container">
    <BottomTabBar {...props} />
  </View>
);

/** Its name is what stands in it, the number of the badge included. */
export function TestableTabBarButton({
  children,
  style,
  testID,
  onPress,
  onLongPress,
  'aria-selected': isSelected = false,
  accessibilityLargeContentTitle,
  accessibilityShowsLargeContentViewer,
}: BottomTabBarButtonProps) {
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      // A browser knows no value of tabs.
      aria-valuetext={Platform.OS === 'web' ? undefined : isSelected ? 'selected' : 'unselected'}
      accessibilityLargeContentTitle={accessibilityLargeContentTitle}
      accessibilityShowsLargeContentViewer={accessibilityShowsLargeContentViewer}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[style, styles.button]}
      testID={testID}
    >
      {children}
    </Pressable>
  );
}

/** A hidden tab is reached by navigation alone. */
export const HiddenTabButton = () => null;

// With six tabs on a narrow phone a label needs the whole width.
const styles = StyleSheet.create({ button: { paddingHorizontal: 0 } });
