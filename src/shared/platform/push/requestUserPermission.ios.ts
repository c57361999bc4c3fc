import notifee, { AuthorizationStatus } from 'react-native-notify-kit';

export async function requestUserPermission(): Promise<boolean> {
  const { authorizationStatus } = await notifee.requestPermission();
  return authorizationStatus >= AuthorizationStatus.AUTHORIZED;
}
