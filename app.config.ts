import 'tsx/cjs'; // lets this file import others in TypeScript
import type { ExpoConfig } from 'expo/config';
import { readSettings, settingsIn } from './native/prebuilt';
import { nativeSettings } from './native/settings';
import builds from './src/shared/config/builds.json';

/**
 * `BUILD` names a row of builds.json, one per brand and country. Environment variables override it. The application
 * reads these values from `extra.build`, see src/shared/config.
 */
const env = readSettings(process.env);
const row = builds[(env.BUILD || 'development') as keyof typeof builds];
if (!row) throw new Error(`BUILD "${env.BUILD}" is not one of: ${Object.keys(builds).join(', ')}`);

const theme = env.THEME || row.theme;
/**
 * Name and splash screen of each brand. Background and logo width match the application's own splash, so that one
 * passes into the other. Android shows at most 160 of Draxa's 194.
 */
const brands: Record<string, { name: string; splash: string; logoWidth: number }> = {
  orvane: { name: 'Orvane', splash: '#191A1F', logoWidth: 160 },
  tamsic: { name: 'Tamsic', splash: '#031538', logoWidth: 100 },
  rumbo88: { name: 'Rumbo88', splash: '#3E042A', logoWidth: 158 },
  quenza: { name: 'Quenza', splash: '#FFDC00', logoWidth: 152 },
  draxa: { name: 'Draxa', splash: '#191A1F', logoWidth: 160 },
};
const brand = Object.hasOwn(brands, theme) ? theme : 'orvane';
const applicationId = env.APPLICATION_ID || row.applicationId;
const version = env.APP_VERSION || '1.0.0';
// Android takes no higher number than this makes below, and updates compare all three parts.
if (!/^(1?\d|20)(\.\d{1,3}){2}$/.test(version))
  throw new Error('APP_VERSION has three parts, up to 20.999.999');
/** Numbers the packages of one version: a store accepts each number once. */
const buildNumber = Number(env.BUILD_NUMBER || 1);
if (!(buildNumber >= 1 && buildNumber <= 99)) throw new Error('BUILD_NUMBER goes from 1 to 99');
/** Android has one number for both, 1.2.3 is 100200301 at first: a script update belongs to one of them. */
const versionCode =
  version.split('.').reduce((code, part) => code * 1000 + Number(part), 0) * 100 + buildNumber;

/**
 * The text fonts, each under the family name that the text styles use. iOS takes the name from the file. Android is
 * told the name, and which file to use for heavier weights, so that it doesn't fake bold letters.
 */
const roboto = (face: string) => `node_modules/@expo-google-fonts/roboto/${face}/Roboto_${face}.ttf`;
const androidFont = (fontFamily: string, faces: Record<number, string>, style?: 'italic') => ({
  fontFamily,
  fontDefinitions: Object.entries(faces).map(([weight, face]) => ({
    path: roboto(face),
    weight: Number(weight),
    style,
  })),
});
const fonts = {
  ios: { fonts: ['400Regular', '500Medium', '700Bold', '400Regular_Italic', '700Bold_Italic'].map(roboto) },
  android: {
    fonts: [
      androidFont('Roboto-Regular', { 400: '400Regular', 600: '500Medium', 700: '700Bold' }),
      androidFont('Roboto-Medium', { 500: '500Medium' }),
      androidFont('Roboto-Bold', { 700: '700Bold' }),
      androidFont('Roboto-Italic', { 400: '400Regular_Italic' }, 'italic'),
      androidFont('Roboto-BoldItalic', { 700: '700Bold_Italic' }, 'italic'),
    ],
  },
};

const native = nativeSettings(env, 'store' in row);

const launcher = (file: string) => `./assets/${brand}/${file}.png`;

const splash = {
  image: launcher('splash'),
  imageWidth: brands[brand]?.logoWidth,
  backgroundColor: brands[brand]?.splash,
};

const config: ExpoConfig = {
  name: brands[brand]?.name ?? '',
  slug: 'mobile',
  version,
  scheme: brand,
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  platforms: ['android', 'ios', 'web'],
  experiments: { reactCompiler: true },
  icon: launcher('icon'),
  android: {
    ...native.android,
    package: applicationId,
    versionCode,
    adaptiveIcon: {
      foregroundImage: launcher('foreground'),
      monochromeImage: launcher('monochrome'),
      backgroundImage: launcher('background'),
    },
  },
  ios: {
    ...native.ios,
    bundleIdentifier: applicationId,
    buildNumber: String(buildNumber),
    supportsTablet: false,
  },
  locales: native.locales,
  web: { bundler: 'metro', output: 'single', favicon: launcher('icon') },
  plugins: [['expo-font', fonts], ['expo-splash-screen', splash], ...(native.plugins ?? [])],
  extra: {
    applicationId,
    build: {
      SANDBOX_PORT: env.SANDBOX_PORT || undefined,
      ...settingsIn(env),
      THEME: theme,
      COUNTRY: row.country,
      ENVIRONMENT: row.environment,
      IS_KENYA: env.IS_KENYA || String(row.country === 'KE'),
      IS_NIGERIA: env.IS_NIGERIA || String(row.country === 'NG'),
    },
  },
};

export default config;
