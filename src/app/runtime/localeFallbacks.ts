import { Locale } from '@formatjs/intl-locale';

/** The phone's engine lacks this and the plural rules, which the translator brings. It loads when first asked for. */
export function installLocaleFallbacks(): void {
  if ('Locale' in Intl) return;
  Object.defineProperty(Intl, 'Locale', { get: () => Locale, configurable: true });
}
