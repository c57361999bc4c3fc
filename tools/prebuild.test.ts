import { execFileSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const SOURCES = [
  'app.config.ts',
  'index.ts',
  'package.json',
  'assets',
  'native',
  'modules',
  'src/shared/config',
];

const endpoint = 'https://api-v2.draxa.example/graphql';
const project = mkdtempSync(join(tmpdir(), 'prebuild-'));
const read = (file: string) => readFileSync(join(project, file), 'utf8');
const run = (command: string, options: string[], env: Record<string, string>) =>
  execFileSync(command, options, {
    cwd: project,
    env: { PATH: process.env.PATH, NODE_ENV: 'production', ...env },
    stdio: 'pipe',
  });

beforeAll(() => {
  for (const source of SOURCES) cpSync(source, join(project, source), { recursive: true });
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  const build = { BUILD: 'serbia-store', BUILD_NUMBER: '2', FEDERATED_APOLLO_URL: endpoint };
  run('node_modules/.bin/expo', ['prebuild', '--no-install'], { CI: '1', EXPO_OFFLINE: '1', ...build });
}, 180_000);

afterAll(() => rmSync(project, { recursive: true }));

test('a build without any key gets its native projects, under its own name, scheme and site', () => {
  expect(read('android/app/build.gradle')).toContain("applicationId 'com.draxa.mobile.store'");
  expect(read('ios/Draxa/Info.plist')).toContain('<string>draxa</string>');
  expect(read('android/app/src/main/AndroidManifest.xml')).toContain('android:host="draxa.example"');
  // The template's key is for debug builds only.
  expect(read('android/app/build.gradle').match(/signingConfig signingConfigs\.\w+/g)).toEqual([
    'signingConfig signingConfigs.debug',
    'signingConfig signingConfigs.release',
  ]);
  expect(read('ios/Draxa.xcodeproj/project.pbxproj')).toContain('prebuild needs the setting');
  expect(read('ios/Draxa/PrivacyInfo.xcprivacy')).toMatch(/NSPrivacyTracking<\/key>\s*<true\/>/);
  // Each upload of a version needs its own number.
  expect(read('android/app/build.gradle')).toContain('versionCode 100000002');
  expect(read('ios/Draxa/Info.plist')).toMatch(/CFBundleVersion<\/key>\s*<string>2</);
  expect(read('ios/Draxa/Supporting/sr.lproj/InfoPlist.strings')).toContain('Kamera');
  // When two web views have the same name the last one wins: ours, which keeps camera and microphone from most pages.
  const application = read('android/app/src/main/java/com/draxa/mobile/store/MainApplication.kt');
  expect(application).toMatch(
    /packages\.apply \{\s*add\(modules\.guardedwebview\.GuardedWebViewPackage\(\)\)/,
  );
  expect(read('android/app/src/main/res/values/strings.xml')).toContain('com.draxa.mobile.store.provider<');
  expect(application).toContain('jsBundleFilePath = modules.scriptrescue.ScriptRescue.getBundle(');
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  // Stores reject applications that install packages.
  expect(manifest).toMatch(/REQUEST_INSTALL_PACKAGES" tools:node="remove"/);
  // Gradle fails when libraries declare other values, unless it is told which ones win.
  expect(manifest).toMatch(/android:allowBackup="false".* tools:replace="[^"]*android:allowBackup/);
  expect(manifest).toContain('android:maxSdkVersion="28" tools:replace="android:maxSdkVersion"');
});

test('builds use the settings that prebuild was given', () => {
  // Gradle and Xcode pack the settings with these scripts.
  const scripts = 'node_modules/expo-constants/scripts';
  const packForAndroid = (env = {}) =>
    run('node', [`${scripts}/getAppConfig.js`, 'android', 'android'], { PREBUILT: 'android', ...env });
  expect(read('android/build.gradle')).toContain("environment 'PREBUILT', 'android'");
  packForAndroid();

  const pods = join(project, 'ios/Pods');
  mkdirSync(join(pods, 'EXConstants.bundle'), { recursive: true });
  const xcode = { PROJECT_DIR: pods, PODS_ROOT: pods, CONFIGURATION_BUILD_DIR: pods };
  run('bash', [`${scripts}/get-app-config-ios.sh`], { ...xcode, BUNDLE_FORMAT: 'shallow' });

  for (const packed of ['android/app.config', 'ios/Pods/EXConstants.bundle/app.config'])
    expect(JSON.parse(read(packed))).toMatchObject({
      scheme: 'draxa',
      extra: {
        build: { THEME: 'draxa', COUNTRY: 'RS', ENVIRONMENT: 'serbia', FEDERATED_APOLLO_URL: endpoint },
      },
    });

  expect(() => packForAndroid({ PREBUILT: '', APP_VERSION: '1.2' })).toThrow('APP_VERSION has three parts');
  expect(() => packForAndroid({ BUILD: 'kenya' })).toThrow('told otherwise or nothing about BUILD');
});

test('the iPhone application starts with a scene, which iOS 27 requires, and under our name', () => {
  expect(read('ios/Draxa/Info.plist')).toContain('<string>EXExpoAppSceneDelegate</string>');
  const application = read('ios/Draxa/AppDelegate.swift');
  expect(application).toContain('ExpoAppDelegate, ExpoReactNativeFactoryProvider {');
  expect(application).toContain('  let reactNativeFactoryModuleName = "mobile"\n');
  // Else the scripts would start twice.
  expect(application).not.toContain('startReactNative');
});

test('what the iPhone application imports is no framework, else its headers could not take those of React Native', () => {
  const imported = read('ios/Draxa/AppDelegate.swift').match(/(?<=^import )react_native_\w+/gm) ?? [];
  expect(imported).toContain('react_native_ota_hot_update');
  for (const name of imported)
    expect(read('ios/Podfile.properties.json')).toContain(name.replaceAll('_', '-'));
});

test.each([
  ['android', ['modules.apkinstaller.ApkInstallerModule', 'modules.webdata.WebDataModule']],
  ['apple', ['ScriptRescueSubscriber', 'ScriptRescueHandler', 'SupportChat', 'WebDataModule']],
])('our own modules are part of the %s build', (platform, names) => {
  const options = ['resolve', '--platform', platform, '--json'];
  const linked = execFileSync('node_modules/.bin/expo-modules-autolinking', options, { encoding: 'utf8' });
  for (const name of names) expect(linked).toContain(name);
});
