import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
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

test('a build without any key gets its native projects, under its own name, scheme and site', () => {
  const project = mkdtempSync(join(tmpdir(), 'prebuild-'));
  try {
    for (const source of SOURCES) cpSync(source, join(project, source), { recursive: true });
    symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
    execFileSync('node_modules/.bin/expo', ['prebuild', '--no-install'], {
      cwd: project,
      env: {
        PATH: process.env.PATH,
        NODE_ENV: 'production',
        CI: '1',
        EXPO_OFFLINE: '1',
        BUILD: 'serbia-store',
        FEDERATED_APOLLO_URL: 'https://api-v2.draxa.example/graphql',
      },
      stdio: 'pipe',
    });
    const read = (file: string) => readFileSync(join(project, file), 'utf8');
    expect(read('android/app/build.gradle')).toContain("applicationId 'com.draxa.mobile.store'");
    expect(read('ios/Draxa/Info.plist')).toContain('<string>draxa</string>');
    expect(read('android/app/src/main/AndroidManifest.xml')).toContain('android:host="draxa.example"');
    // The template's key is for debug builds only.
    expect(read('android/app/build.gradle').match(/signingConfig signingConfigs\.\w+/g)).toEqual([
      'signingConfig signingConfigs.debug',
      'signingConfig signingConfigs.release',
    ]);
    expect(read('ios/Draxa.xcodeproj/project.pbxproj')).toContain('A release build needs the setting');
    expect(read('ios/Draxa/PrivacyInfo.xcprivacy')).toMatch(/NSPrivacyTracking<\/key>\s*<true\/>/);
    // The store takes no application that installs packages.
    expect(read('android/app/src/main/AndroidManifest.xml')).toMatch(
      /REQUEST_INSTALL_PACKAGES" tools:node="remove"/,
    );
  } finally {
    rmSync(project, { recursive: true });
  }
}, 180_000);

test('our own modules are part of the Android build', () => {
  const options = ['resolve', '--platform', 'android', '--json'];
  const linked = execFileSync('node_modules/.bin/expo-modules-autolinking', options, { encoding: 'utf8' });
  expect(linked).toContain('modules.apkinstaller.ApkInstallerModule');
  expect(linked).toContain('modules.webdata.WebDataModule');
});
