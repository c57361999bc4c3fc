const PRESSED_BY: Readonly<Record<string, readonly string[]>> = {
  ' ': ['checkbox', 'combobox', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};

/**
 * React Native's browser half lets the space bar press buttons only, elsewhere it would scroll the page, and leaves
 * links to the browser, which knows none that are no anchors.
 */
export function pressByKey(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement) || target.matches('a, input')) return;
  if (!PRESSED_BY[key]?.includes(target.getAttribute('role') ?? '')) return;
  event.preventDefault();
  if (!repeat) target.click();
}
