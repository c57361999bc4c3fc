/** Every browser has `Intl.Locale`; the polyfill would be a twentieth of the bundle. */
export function installLocaleFallbacks(): void {}
