import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

/** Offers the root to the phone's host, which starts it by this name; a browser page has no host and starts it here. */
export function registerRoot(name: string, root: ComponentType): void {
  AppRegistry.registerComponent(name, () => root);
  if (Platform.OS === 'web') AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
