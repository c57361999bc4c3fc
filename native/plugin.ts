import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
  withPlugins,
  withPodfile,
} from 'expo/config-plugins';

/** What the generated native projects need and no library's own plugin does. */

/** Notifications show a white shape: a chip, the same for every brand. */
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
    // For the notifications that the system shows by itself.
    add(application, NOTIFICATION_ICON_KEY, '@drawable/ic_notification', 'resource');

    // From Android 10 on pictures are saved without a permission.
    const { manifest } = mod.modResults;
    const others = manifest['uses-permission']?.filter(({ $ }) => $['android:name'] !== SAVE_PICTURES) ?? [];
    const untilAndroid9 = { 'android:name': SAVE_PICTURES, 'android:maxSdkVersion': '28' };
    manifest['uses-permission'] = [...others, { $: untilAndroid9 }];
    return mod;
  });

/** Firebase's Swift packages cannot be linked statically, as the other libraries need it: it comes as pods. */
const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    const line = '$RNFirebaseDisableSPM = true\n';
    if (!mod.modResults.contents.includes(line)) mod.modResults.contents = line + mod.modResults.contents;
    return mod;
  });

/** Writes a text behind the place that the first group finds in a native template. */
function put(contents: string, place: RegExp, text: string): string {
  if (!place.test(contents)) throw new Error(`The native templates have changed: nothing is like ${place}`);
  return contents.replace(place, `$1${text}`);
}

/**
 * The updater of scripts restarts an application that crashes at its start, without the last update. With no update
 * installed that would go on for ever: then a crash takes its usual way.
 */
const withRescueFromUpdates: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const hasUpdate = 'OtaHotUpdate.bundleJS(applicationContext, false).startsWith("/")';
    const bundle = `OtaHotUpdate.bundleJS(applicationContext, ${hasUpdate})`;
    mod.modResults.contents = put(mod.modResults.contents, /(jsBundleFilePath = ).*(?=,\n)/, bundle);
    return mod;
  });

/** The name by which a phone asks for the root component, in place of the templates' "main". */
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
    mod.modResults.contents = put(mod.modResults.contents, /(withModuleName: )"\w+"/, name);
    return mod;
  });
};

const withNativeProjects: ConfigPlugin = (config) =>
  withPlugins(config, [
    withNotificationIcon,
    withManifest,
    withFirebasePods,
    withRescueFromUpdates,
    withRootName,
  ]);

export default withNativeProjects;
