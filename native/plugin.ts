import { appendFile, cp, mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
  withPlugins,
  withPodfile,
  withProjectBuildGradle,
  withStringsXml,
  withXcodeProject,
} from 'expo/config-plugins';
import { PREBUILT_FILE, settingsIn } from './prebuilt';

/** Changes to the generated native projects that no library's own plugin makes. */

/** Android draws notification icons as a white shape: a casino chip for every brand. */
const NOTIFICATION_ICON = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
  android:width="24dp" android:height="24dp" android:viewportWidth="24" android:viewportHeight="24">
  <path android:fillColor="#FFFFFF" android:fillType="evenOdd"
    android:pathData="M12,2a10,10 0,1 0,0 20a10,10 0,1 0,0 -20zM12,7a5,5 0,1 1,0 10a5,5 0,1 1,0 -10z" />
</vector>
`;

const withNotificationIcon: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/drawable');
      await mkdir(folder, { recursive: true });
      await writeFile(join(folder, 'ic_notification.xml'), NOTIFICATION_ICON);
      return mod;
    },
  ]);

const NOTIFICATION_ICON_KEY = 'com.google.firebase.messaging.default_notification_icon';
const SAVE_PICTURES = 'android.permission.WRITE_EXTERNAL_STORAGE';

const withManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { addMetaDataItemToMainApplication: add, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(mod.modResults);
    // Some libraries declare other values, for backups for example, and the build would fail.
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const attributes = Object.keys(application.$).filter((name) => name.startsWith('android:'));
    application.$['tools:replace'] = attributes.join(',');
    // For the notifications that the system shows by itself.
    add(application, NOTIFICATION_ICON_KEY, '@drawable/ic_notification', 'resource');

    // From Android 10 on pictures are saved without a permission.
    const { manifest } = mod.modResults;
    const others = manifest['uses-permission']?.filter(({ $ }) => $['android:name'] !== SAVE_PICTURES) ?? [];
    const untilAndroid9 = {
      'android:name': SAVE_PICTURES,
      'android:maxSdkVersion': '28',
      'tools:replace': 'android:maxSdkVersion',
    };
    manifest['uses-permission'] = [...others, { $: untilAndroid9 }];

    // Without this query web pages can't find the camera application.
    const camera = { action: [{ $: { 'android:name': 'android.media.action.IMAGE_CAPTURE' } }] };
    manifest.queries.push({ intent: [camera] });
    return mod;
  });

/** The support chat needs a file provider for photos and finds it by this string. */
const withChatPictures: ConfigPlugin = (config) =>
  withStringsXml(config, (mod) => {
    const authority = `${config.android?.package}.provider`;
    const item = { $: { name: 'freshchat_file_provider_authority', translatable: 'false' }, _: authority };
    mod.modResults = AndroidConfig.Strings.setStringItem([item], mod.modResults);
    return mod;
  });

/** Firebase's Swift packages cannot be linked statically, as the other libraries need it: it comes as pods. */
const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    const line = '$RNFirebaseDisableSPM = true\n';
    if (!mod.modResults.contents.includes(line)) mod.modResults.contents = line + mod.modResults.contents;
    return mod;
  });

/** Inserts a text after what the first group matches in a native template. */
function put(contents: string, place: RegExp, text: string): string {
  if (!place.test(contents)) throw new Error(`The native templates have changed: nothing is like ${place}`);
  return contents.replace(place, `$1${text}`);
}

/** Adds our own Android classes from native/android. */
const withOwnClasses: ConfigPlugin = (config) => {
  const copied = withDangerousMod(config, [
    'android',
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const classes = join(platformProjectRoot, 'app/src/main/java/modules');
      await cp(join(projectRoot, 'native/android'), classes, { recursive: true });
      return mod;
    },
  ]);
  return withMainApplication(copied, (mod) => {
    const bundle = 'modules.scriptrescue.ScriptRescue.getBundle(applicationContext)';
    const contents = put(mod.modResults.contents, /(jsBundleFilePath = ).*(?=,\n)/, bundle);
    const added = '\n          add(modules.guardedwebview.GuardedWebViewPackage())';
    mod.modResults.contents = put(contents, /(PackageList\(this\)\.packages\.apply \{)/, added);
    return mod;
  });
};

/** The name of the root component, in place of the templates' "main". */
const withRootName: ConfigPlugin = (config) => {
  const name = `"${config.slug}"`;
  const named = withMainActivity(config, (mod) => {
    mod.modResults.contents = put(
      mod.modResults.contents,
      /(getMainComponentName\(\): String = )"\w+"/,
      name,
    );
    return mod;
  });
  return withAppDelegate(named, (mod) => {
    mod.modResults.contents = put(
      mod.modResults.contents,
      /(var reactNativeFactory: .*\n)/,
      `  let reactNativeFactoryModuleName = ${name}\n`,
    );
    return mod;
  });
};

/**
 * Without an update that can be read, iPhones run the scripts of the package and don't ask the updater. A push message
 * may start the application before the phone is first unlocked: nothing can be read then, and the updater would delete
 * what is installed.
 */
const withReadableUpdates: ConfigPlugin = (config) =>
  withAppDelegate(config, (mod) => {
    const ownScripts = `if UserDefaults.standard.string(forKey: "PATH") == nil {
      return Bundle.main.url(forResource: "main", withExtension: "jsbundle")
    }
    `;
    mod.modResults.contents = put(
      mod.modResults.contents,
      /(bundleURL\(\) -> URL\? \{\s#if DEBUG\s.*\s#else\s+)(?=return OtaHotUpdate\.getBundle\(\))/,
      ownScripts,
    );
    return mod;
  });

/** See prebuilt.ts. */
const withSettings: ConfigPlugin = (config) => {
  const write = (folder: string) =>
    writeFile(join(folder, PREBUILT_FILE), JSON.stringify(settingsIn(process.env), null, 2));
  const onAndroid = withDangerousMod(config, [
    'android',
    async (mod) => {
      await write(mod.modRequest.platformProjectRoot);
      return mod;
    },
  ]);
  const inGradle = withProjectBuildGradle(onAndroid, (mod) => {
    mod.modResults.contents += `
// Makes app.config.ts use the settings of this folder.
subprojects {
    tasks.withType(Exec).configureEach { environment 'PREBUILT', 'android' }
}
`;
    return mod;
  });
  return withDangerousMod(inGradle, [
    'ios',
    async (mod) => {
      const folder = mod.modRequest.platformProjectRoot;
      await write(folder);
      await appendFile(join(folder, '.xcode.env'), 'export PREBUILT=ios\n');
      return mod;
    },
  ]);
};

/** A release can't work without the two endpoints: only development has the sandbox in their place. */
const ENDPOINTS = ['APOLLO_URL', 'FEDERATED_APOLLO_URL'];
/** The key that signs releases. It must never be committed. */
const KEYSTORE = {
  storeFile: 'ANDROID_KEYSTORE',
  storePassword: 'ANDROID_KEYSTORE_PASSWORD',
  keyAlias: 'ANDROID_KEY_ALIAS',
  keyPassword: 'ANDROID_KEY_PASSWORD',
};

const namesOf = (names: string[]) => names.map((name) => `'${name}'`).join(', ');
const RELEASE_CHECK = `
gradle.taskGraph.whenReady { graph ->
    if (graph.allTasks.any { it.project == project && it.name ==~ /(assemble|bundle|package)\\w*Release/ }) {
        def told = new groovy.json.JsonSlurper().parse(rootProject.file('${PREBUILT_FILE}'))
        def untold = [${namesOf(ENDPOINTS)}].findAll { !told[it] }
        if (untold) throw new GradleException("For a release, prebuild needs these settings: \${untold.join(', ')}")
        def missing = [${namesOf(Object.values(KEYSTORE))}].findAll { !System.getenv(it) }
        if (missing) throw new GradleException("A release build needs these settings: \${missing.join(', ')}")
    }
}
`;

/** The template signs releases with the public debug key. */
const withReleaseKey: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    const read = (name: string) => `System.getenv('${name}')`;
    const settings = Object.entries(KEYSTORE).map(([key, name]) =>
      key === 'storeFile' ? `storeFile ${read(name)} ? file(${read(name)}) : null` : `${key} ${read(name)}`,
    );
    const signing = ['\n        release {', ...settings.map((line) => `    ${line}`), '}'].join('\n        ');
    let contents = put(mod.modResults.contents, /(signingConfigs \{)/, signing);
    contents = put(
      contents,
      /(buildTypes \{[\s\S]*?release \{[\s\S]*?signingConfig signingConfigs\.)debug/,
      'release',
    );
    mod.modResults.contents = contents + RELEASE_CHECK;
    return mod;
  });

const withReleaseCheck: ConfigPlugin = (config) =>
  withXcodeProject(config, (mod) => {
    const lines = [
      '[ "$CONFIGURATION" = Release ] || exit 0',
      `for name in ${ENDPOINTS.join(' ')}; do`,
      `  grep -qw "$name" "$SRCROOT/${PREBUILT_FILE}" || { echo "error: For a release, prebuild needs the setting $name"; exit 1; }`,
      'done',
    ];
    mod.modResults.addBuildPhase([], 'PBXShellScriptBuildPhase', 'Check settings', null, {
      shellPath: '/bin/sh',
      shellScript: lines.join('\\n'),
    });
    return mod;
  });

const withNativeProjects: ConfigPlugin = (config) =>
  withPlugins(config, [
    withSettings,
    withNotificationIcon,
    withManifest,
    withChatPictures,
    withFirebasePods,
    withOwnClasses,
    withRootName,
    withReadableUpdates,
    withReleaseKey,
    withReleaseCheck,
  ]);

export default withNativeProjects;
