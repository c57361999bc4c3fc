import type { NavigationProp, ParamListBase } from '@react-navigation/native';

const listeners: Array<() => boolean> = [];

// The Escape key is one of the browser's ways back. An open dialog takes it for itself.
const onKeyDown = ({ key }: KeyboardEvent) => {
  if (key === 'Escape' && !document.querySelector('[aria-modal="true"]'))
    [...listeners].reverse().some((listener) => listener());
};

/** The browser's back button removes a screen from the navigator while its event is on. */
const isBackButton = () => globalThis.event?.type === 'popstate';

export function subscribeToBack(
  listener: () => boolean,
  navigation: NavigationProp<ParamListBase> | undefined,
): () => void {
  const stopGuarding = navigation?.addListener('beforeRemove', (event) => {
    if (isBackButton() && listener()) event.preventDefault();
  });
  if (listeners.length === 0) document.addEventListener('keydown', onKeyDown);
  listeners.push(listener);
  return () => {
    stopGuarding?.();
    listeners.splice(listeners.indexOf(listener), 1);
    if (listeners.length === 0) document.removeEventListener('keydown', onKeyDown);
  };
}
