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

/** Its accessible name is its content, including the badge's number. */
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
      // Browsers have no value for tabs.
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

/** A hidden tab opens by navigation only. */
export const HiddenTabButton = () => null;

// With six tabs on a narrow phone a label needs the whole width.
const styles = StyleSheet.create({ button: { paddingHorizontal: 0 } });
