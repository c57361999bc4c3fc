import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { handleNetworkLogsDebugTap } from '@/features/network-logs';
import { MainStackRoutes } from '../routes';
import { TestableTabBarButton } from './TabBarButtons';

/** The menu tab's button. The last tap of the hidden sequence opens the network log in place of the menu. */
export function TabWithDebugTrigger({ onPress, ...props }: BottomTabBarButtonProps) {
  const navigation = useNavigation();
  const openNetworkLogs = () => navigation.navigate(MainStackRoutes.NetworkLogs);
  return (
    <TestableTabBarButton
      {...props}
      onLongPress={undefined}
      onPress={(event) => {
        if (!handleNetworkLogsDebugTap('menu', openNetworkLogs)) onPress?.(event);
      }}
    />
  );
}
