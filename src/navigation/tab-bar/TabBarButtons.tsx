import {
  BottomTabBar,
  type BottomTabBarButtonProps,
  type BottomTabBarProps,
} from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet, View } from 'react-native';

export const TestableBottomTabBar = (props: BottomTabBarProps) => (
  <View testID="navigation.tabbar.container">
    <BottomTabBar {...props} />
  </View>
);

export function TestableTabBarButton({
  children,
  style,
  testID,
  onPress,
  onLongPress,
  ...accessibility
}: BottomTabBarButtonProps) {
  const isSelected = accessibility['aria-selected'] === true;
  return (
    <Pressable
      role="tab"
      aria-label={accessibility['aria-label']}
      aria-selected={isSelected}
      aria-valuetext={isSelected ? 'selected' : 'unselected'}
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
