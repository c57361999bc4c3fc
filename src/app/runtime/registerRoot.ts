import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

/** Offers the root to the phone's host, which starts it by this name; a browser page has no host and starts it here. */
export function registerRoot(name: string, root: ComponentType): void {
  AppRegistry.registerComponent(name, () => root);
  if (Platform.OS !== 'web') return;
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
  // On its way down: what is pressed keeps the event to itself.
  document.addEventListener('keydown', pressByKey, true);
}

const PRESSED_BY: Readonly<Record<string, readonly string[]>> = {
  ' ': ['checkbox', 'combobox', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};

/**
 * React Native's browser half lets the space bar press buttons only, elsewhere it would scroll the page, and leaves
 * links to the browser, which knows none that are no anchors.
 */
function pressByKey(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement) || target.matches('a, input')) return;
  if (!PRESSED_BY[key]?.includes(target.getAttribute('role') ?? '')) return;
  event.preventDefault();
  if (!repeat) target.click();
}
