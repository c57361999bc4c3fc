import notifee, { AuthorizationStatus } from '@notifee/react-native';

export async function requestPermission(): Promise<boolean> {
  const { authorizationStatus } = await notifee.requestPermission();
  return authorizationStatus >= AuthorizationStatus.AUTHORIZED;
}
