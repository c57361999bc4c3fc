import { getApps } from '@react-native-firebase/app';

/** A build without Firebase's configuration file has no Firebase: its services then do nothing. */
export const hasFirebase = (): boolean => getApps().length > 0;
