/**
 * Everything that the application stores on the device, by whose it is; `*` stands for any text. What belongs to the
 * player is deleted when his session ends, whether the module that wrote it is loaded or not. A key that is missing
 * here does not compile in `storage.set`.
 */
export const STORED_KEYS = {
  player: ['banner.*', 'homeV2.federated.v4*', 'qabs.*', 'searchHistory'],
  installation: [
    'authServerClockOffsetMs',
    'authTokens*',
    'cms.*',
    'deviceAuthenticated',
    'deviceId',
    'deviceRegistered',
    'firebaseAppInstanceIdSent:*',
    'gamesByCategory.v4.*',
    'installedScriptBuild',
    'mainCategories.v2.*',
    'providers.v2.*',
    'tabbar.*',
    'UTM_Tags',
    'wheel-result-shown:*',
  ],
} as const;

type Matching<Pattern> = Pattern extends `${infer Start}*` ? `${Start}${string}` : Pattern;

export type StoredKey = Matching<(typeof STORED_KEYS)[keyof typeof STORED_KEYS][number]>;
