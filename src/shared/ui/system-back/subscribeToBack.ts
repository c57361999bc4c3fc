import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { BackHandler } from 'react-native';

/** The newest listener is asked first; a true answer ends the matter. */
export function subscribeToBack(
  listener: () => boolean,
  _navigation: NavigationProp<ParamListBase> | undefined,
): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
