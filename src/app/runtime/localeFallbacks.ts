import { Locale } from '@formatjs/intl-locale';

/** Hermes has no `Intl.Locale`. The getter loads the polyfill on first use. */
export function installLocaleFallbacks(): void {
  if ('Locale' in Intl) return;
  Object.defineProperty(Intl, 'Locale', { get: () => Locale, configurable: true });
}
