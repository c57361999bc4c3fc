import { BackHandler } from 'react-native';

/** The newest listener is asked first; a true answer ends the matter. */
export function subscribeToBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
