import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

/** Offers the root to the phone's host, which starts it by this name; a browser page has no host and starts it here. */
export function registerRoot(name: string, root: ComponentType): void {
  AppRegistry.registerComponent(name, () => root);
  if (Platform.OS !== 'web') return;
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
  document.addEventListener('keydown', pressBySpace);
}

const PRESSED_BY_SPACE = ['checkbox', 'combobox', 'radio', 'switch', 'tab'];

/** React Native's browser half lets the space bar press buttons only; on everything else it would scroll the page. */
function pressBySpace(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!PRESSED_BY_SPACE.includes(target.getAttribute('role') ?? '') || target.matches('input')) return;
  event.preventDefault();
  if (!repeat) target.click();
}
