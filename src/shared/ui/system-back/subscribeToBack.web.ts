import type { NavigationProp, ParamListBase } from '@react-navigation/native';

const listeners: Array<() => boolean> = [];

// The Escape key also goes back in a browser. An open dialog handles it itself.
const onKeyDown = ({ key }: KeyboardEvent) => {
  if (key === 'Escape' && !document.querySelector('[aria-modal="true"]'))
    [...listeners].reverse().some((listener) => listener());
};

/** The browser's back button removes a screen from the navigator during its event. */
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
