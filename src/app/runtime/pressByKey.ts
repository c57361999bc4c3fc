const PRESSED_BY: Readonly<Record<string, readonly string[]>> = {
  ' ': ['checkbox', 'combobox', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};

/**
 * react-native-web lets the space bar press buttons only, since it scrolls the page elsewhere. It leaves links to the
 * browser, which knows anchors only.
 */
export function pressByKey(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement) || target.matches('a, input')) return;
  if (!PRESSED_BY[key]?.includes(target.getAttribute('role') ?? '')) return;
  event.preventDefault();
  if (!repeat) target.click();
}
