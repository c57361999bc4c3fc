import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useAppConfig } from '@/entities/app-config';
import { useAuth } from '@/entities/session';
import { CustomPageScreen } from '@/features/cms';
import { PlayScreen } from '@/features/games';
import { InGameHeader } from '@/features/header';
import { NetworkLogs } from '@/features/network-logs';
import { VerifyScreen } from '@/features/profile';
import { SupportChatScreen } from '@/features/support';
import { WebPageScreen } from '@/features/web-page';
import { getUrlHost } from '@/shared/lib/urls';
import { AdditionalHeader, useScreenInsets } from '@/shared/ui';
import { type MainStackParamList, MainStackRoutes } from '../routes';
import { TabBarNavigator } from '../tab-bar/TabBarNavigator';
import { AuthStackNavigator } from './AuthStackNavigator';
import { createStackNavigator } from './createStackNavigator';
import { DepositStackNavigator } from './DepositStackNavigator';

const Stack = createStackNavigator<MainStackParamList>();

const overTabs: NativeStackNavigationOptions = { presentation: 'modal', animation: 'ios_from_right' };

function TitleBar({ title }: { title: string | undefined }) {
  const { top } = useScreenInsets();
  return <AdditionalHeader title={title} containerStyle={{ paddingTop: 16 + top }} />;
}

/** The root of the screen tree: the tabs, and what opens over them. A screen's module loads when it first opens. */
export function MainStackNavigator() {
  const isAuth = useAuth((state) => state.isAuth);
  const { config } = useAppConfig();
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        header: ({ options }) => <TitleBar title={options.title} />,
      }}
    >
      <Stack.Screen
        name={MainStackRoutes.TabBar}
        component={TabBarNavigator}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen
        name={MainStackRoutes.Play}
        getComponent={() => PlayScreen}
        // The quick-action button of the game page takes the header's place.
        options={{
          headerShown: !config?.quickActionMenu,
          header: () => <InGameHeader testID="game.header" />,
        }}
      />
      <Stack.Screen
        name={MainStackRoutes.NetworkLogs}
        getComponent={() => NetworkLogs}
        options={{ headerShown: true, title: 'Network Logs' }}
      />
      <Stack.Screen
        name={MainStackRoutes.Deposit}
        getComponent={() => DepositStackNavigator}
        options={overTabs}
      />
      <Stack.Screen name={MainStackRoutes.Verify} getComponent={() => VerifyScreen} options={overTabs} />
      <Stack.Screen
        name={MainStackRoutes.CustomPage}
        getComponent={() => CustomPageScreen}
        getId={({ params }) => params.route}
        // The page sets the title when it has loaded.
        options={{ headerShown: true, title: '' }}
      />
      <Stack.Screen name={MainStackRoutes.SupportChat} getComponent={() => SupportChatScreen} />
      <Stack.Screen
        name={MainStackRoutes.WebPage}
        getComponent={() => WebPageScreen}
        options={({ route: { params } }) => ({
          headerShown: true,
          title: params.title ?? getUrlHost(params.url),
        })}
      />
      {/* Signing in closes these screens, which are for visitors only. */}
      {!isAuth && (
        <Stack.Screen
          name={MainStackRoutes.Auth}
          getComponent={() => AuthStackNavigator}
          options={overTabs}
        />
      )}
    </Stack.Navigator>
  );
}
