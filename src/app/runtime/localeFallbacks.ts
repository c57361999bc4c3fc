import { Locale } from '@formatjs/intl-locale';

/** The one member of Intl that the phone's engine lacks; it is loaded when somebody first asks for it. */
export function installLocaleFallbacks(): void {
  if ('Locale' in Intl) return;
  Object.defineProperty(Intl, 'Locale', { get: () => Locale, configurable: true });
}
