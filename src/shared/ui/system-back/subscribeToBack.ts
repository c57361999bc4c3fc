import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { BackHandler } from 'react-native';

/** The newest listener is called first; returning true stops the others. */
export function subscribeToBack(
  listener: () => boolean,
  _navigation: NavigationProp<ParamListBase> | undefined,
): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
