import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';
import { useAvailableBonusCount } from '@/entities/bonus';
import { useAuth } from '@/entities/session';
import { NavigationHeader } from '@/features/header';
import { useMenuSettings } from '@/features/menu';
import { useTabBarItems } from '@/features/tab-bar';
import { useTranslation } from '@/shared/i18n';
import { COLORS, ScreenLayout, Typography } from '@/shared/ui';
import { TestableBottomTabBar, TestableTabBarButton } from './TabBarButtons';
import { tabListeners } from './tabPressHandlers';
import { createTabScreens, getDefaultTabBarItems } from './tabScreens';

// Off by default in a browser, where the Tab key would then reach the hidden tabs.
if (Platform.OS === 'web') enableScreens();

const Tab = createBottomTabNavigator<Record<string, object | undefined>>();

/** Enough for an icon and its label; the library's default height cuts the label. */
const BAR_HEIGHT = 56;

export function TabBarNavigator() {
  const { t } = useTranslation('navigation');
  const { filteredData: items } = useTabBarItems();
  const isAuth = useAuth((state) => state.isAuth);
  const availableBonusCount = useAvailableBonusCount(isAuth);
  // Requested here, so that the menu is there before the player opens it.
  useMenuSettings();
  const insets = useSafeAreaInsets();
  const screens = items.length ? createTabScreens({ items, availableBonusCount }) : getDefaultTabBarItems(t);
  return (
    <Tab.Navigator
      tabBar={(props) => <TestableBottomTabBar {...props} />}
      screenLayout={({ options, children }) => (
        <ScreenLayout hasHeader={options.headerShown !== false} hasTabBar>
          {children}
        </ScreenLayout>
      )}
      screenOptions={{
        header: () => <NavigationHeader />,
        tabBarButton: (props) => <TestableTabBarButton {...props} />,
        tabBarStyle: [styles.bar, { height: BAR_HEIGHT + insets.bottom }],
        tabBarLabelPosition: 'below-icon',
        tabBarLabelStyle: styles.label,
        tabBarBadgeStyle: styles.badge,
        // Larger letters would not fit the bar.
        tabBarAllowFontScaling: false,
        tabBarActiveTintColor: COLORS.Icons.Brand,
        tabBarInactiveTintColor: COLORS.Icons.Primary,
      }}
    >
      {screens.map((screen) => (
        <Tab.Screen key={screen.name} {...screen} listeners={tabListeners(screen.name)} />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.Background.Main, borderTopWidth: 0 },
  label: { ...Typography.Info, fontWeight: '400' },
  badge: {
    top: -1,
    end: -12,
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: COLORS.Buttons.Brand,
    color: COLORS.Text.Secondary,
    fontFamily: 'Roboto-Bold',
    fontSize: 12,
    lineHeight: 16,
  },
});
