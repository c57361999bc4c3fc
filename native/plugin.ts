import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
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

const FIREBASE = 'com.google.firebase.messaging';
const SAVE_PICTURES = 'android.permission.WRITE_EXTERNAL_STORAGE';

const withManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { addMetaDataItemToMainApplication: add, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(mod.modResults);
    // For the notifications that the system shows by itself.
    add(application, `${FIREBASE}.default_notification_icon`, '@drawable/ic_notification', 'resource');
    add(application, `${FIREBASE}.default_notification_channel_id`, 'default');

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

/** The name by which a phone asks for the root component, in place of the templates' "main". */
const withRootName: ConfigPlugin = (config) => {
  const name = (contents: string, place: RegExp) => {
    if (!place.test(contents)) throw new Error('The native template names its root component in another way');
    return contents.replace(place, `$1"${config.slug}"`);
  };
  const named = withMainActivity(config, (mod) => {
    mod.modResults.contents = name(mod.modResults.contents, /(getMainComponentName\(\): String = )"\w+"/);
    return mod;
  });
  return withAppDelegate(named, (mod) => {
    mod.modResults.contents = name(mod.modResults.contents, /(withModuleName: )"\w+"/);
    return mod;
  });
};

const withNativeProjects: ConfigPlugin = (config) =>
  withPlugins(config, [withNotificationIcon, withManifest, withFirebasePods, withRootName]);

export default withNativeProjects;
