import notifee, { AuthorizationStatus } from '@notifee/react-native';

export async function requestUserPermission(): Promise<boolean> {
  const { authorizationStatus } = await notifee.requestPermission();
  return authorizationStatus >= AuthorizationStatus.AUTHORIZED;
}
