const listeners: Array<() => boolean> = [];

// The Escape key is the browser's way back. An open dialog takes it for itself.
const onKeyDown = ({ key }: KeyboardEvent) => {
  if (key === 'Escape' && !document.querySelector('[aria-modal="true"]'))
    [...listeners].reverse().some((listener) => listener());
};

export function subscribeToBack(listener: () => boolean): () => void {
  if (listeners.length === 0) document.addEventListener('keydown', onKeyDown);
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
    if (listeners.length === 0) document.removeEventListener('keydown', onKeyDown);
  };
}
