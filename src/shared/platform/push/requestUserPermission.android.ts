import { PermissionsAndroid, Platform } from 'react-native';

/** Older versions show notifications unasked. */
const ASKS_FOR_NOTIFICATIONS = 33;

export async function requestUserPermission(): Promise<boolean> {
  if (Number(Platform.Version) < ASKS_FOR_NOTIFICATIONS) return true;
  const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;
  return (await PermissionsAndroid.request(POST_NOTIFICATIONS)) === PermissionsAndroid.RESULTS.GRANTED;
}
