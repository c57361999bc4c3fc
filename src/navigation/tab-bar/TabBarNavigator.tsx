import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationHeader } from '@/features/header';
import { useTranslation } from '@/shared/i18n';
import { GamesTabIcon, HomeTabIcon, MenuTabIcon, SportTabIcon } from '@/shared/ui/icons';
import { COLORS } from '@/shared/ui/theme';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { type TabBarParamList, TabBarRoutes } from '../routes';
import { MenuStackNavigator } from '../stacks/MenuStackNavigator';
import { GamesStackNavigator } from '../stacks/placeholderStacks';

const Tab = createBottomTabNavigator<TabBarParamList>();

export function TabBarNavigator() {
  const { t } = useTranslation('navigation');
  return (
    <Tab.Navigator
      screenOptions={{
        header: () => <NavigationHeader />,
        tabBarStyle: { backgroundColor: COLORS.Background.Main, borderTopWidth: 0 },
        tabBarActiveTintColor: COLORS.Icons.Brand,
        tabBarInactiveTintColor: COLORS.Icons.Primary,
      }}
    >
      <Tab.Screen
        name={TabBarRoutes.Home}
        component={PlaceholderScreen}
        options={{ title: t('home'), tabBarIcon: ({ color }) => <HomeTabIcon fill={color} /> }}
      />
      <Tab.Screen
        name={TabBarRoutes.Sport}
        component={PlaceholderScreen}
        options={{ title: t('sport'), tabBarIcon: ({ color }) => <SportTabIcon fill={color} /> }}
      />
      <Tab.Screen
        name={TabBarRoutes.Games}
        component={GamesStackNavigator}
        options={{
          headerShown: false,
          title: t('games'),
          tabBarIcon: ({ color }) => <GamesTabIcon fill={color} />,
        }}
      />
      <Tab.Screen
        name={TabBarRoutes.Menu}
        component={MenuStackNavigator}
        options={{
          headerShown: false,
          title: t('menu'),
          tabBarIcon: ({ color }) => <MenuTabIcon stroke={color} />,
        }}
      />
    </Tab.Navigator>
  );
}
