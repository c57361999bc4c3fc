import { APP_SETTINGS, inSandbox } from './settings';

/** The values that a build supplies, as strings of the build environment. */
export type BuildSettings = Readonly<Record<string, string | undefined>>;

type Defaults = typeof APP_SETTINGS;
type ValueOf<Default> = Default extends boolean ? boolean : string | Extract<Default, undefined>;
type AppSettings = { readonly [Name in keyof Defaults]: ValueOf<Defaults[Name]> };

/** Everything that differs between builds and is fixed in each. */
export type BuildConfig = AppSettings & {
  /** ISO code of the country that the build is for, from its row in builds.json. */
  readonly COUNTRY: string;
  /** Name under which error reports are filed, from the same row. */
  readonly ENVIRONMENT: string;
  readonly ZOVOROZ_SEAL_ORIGIN: string;
};

export function readBuildConfig(settings: BuildSettings, isOnWorkbench: boolean): BuildConfig {
  const sandboxPort = isOnWorkbench ? (settings.SANDBOX_PORT ?? '4000') : undefined;
  const read = (name: string, fallback: Defaults[keyof Defaults]) => {
    if (typeof fallback === 'boolean') return settings[name] === 'true';
    return settings[name] ?? (typeof fallback === 'function' ? fallback(sandboxPort) : fallback);
  };
  const values = Object.fromEntries(
    Object.entries(APP_SETTINGS).map(([name, fallback]) => [name, read(name, fallback)]),
  ) as AppSettings;
  return {
    ...values,
    COUNTRY: settings.COUNTRY ?? 'IN',
    ENVIRONMENT: settings.ENVIRONMENT ?? 'development',
    ZOVOROZ_SEAL_ORIGIN: values.ZOVOROZ_SEAL_HOST
      ? `https://${values.ZOVOROZ_SEAL_HOST}`
      : inSandbox('seal.localhost')(sandboxPort),
  };
}

const BRANDS = ['orvane', 'tamsic', 'rumbo88', 'quenza', 'draxa'];

/** The scheme of the brand's own links; an unknown brand word is the default brand. */
export const deeplinkSchemeOf = (theme: string): string => (BRANDS.includes(theme) ? theme : 'orvane');

type Currency = { readonly isoCode: string; readonly symbol: string };

const rupee: Currency = { isoCode: 'INR', symbol: '₹' };
const currencies: Readonly<Record<string, Currency>> = {
  AR: { isoCode: 'ARS', symbol: '$' },
  AU: { isoCode: 'AUD', symbol: 'A$' },
  CO: { isoCode: 'COP', symbol: '$' },
  IN: rupee,
  KE: { isoCode: 'KES', symbol: 'KES' },
  NG: { isoCode: 'NGN', symbol: '₦' },
  PL: { isoCode: 'PLN', symbol: 'PLN' },
  RS: { isoCode: 'RSD', symbol: 'RSD' },
};

type Market = Pick<BuildConfig, 'COUNTRY' | 'IS_KENYA' | 'IS_NIGERIA'>;

/** The build's country, for when the server's configuration names none. */
export const defaultCountryOf = (config: Market): string =>
  config.IS_KENYA ? 'KE' : config.IS_NIGERIA ? 'NG' : config.COUNTRY;

/** The build's currency, until the server's configuration or the player's profile names one. */
export const defaultCurrencyOf = (config: Market): Currency => currencies[defaultCountryOf(config)] ?? rupee;
