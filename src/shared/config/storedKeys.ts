/**
 * Everything that the application stores on the device, by whose it is; `*` stands for any text. What belongs to the
 * player is deleted when his session ends, whether the module that wrote it is loaded or not. A key that is missing
 * here does not compile in `storage.set`. Copies can always go, since the server tells them again: `copies` are the same
 * for everyone, `playerCopies` are the player's. What stands under `player` is known to this device alone.
 */
export const STORED_KEYS = {
  player: [
    'followedDeposits',
    'manualTransfer',
    'runningDeposit',
    'searchHistory',
    'signedIn',
    'transferBonus',
    'unsureWithdrawal',
  ],
  playerCopies: ['banner.*', 'homeV2.federated.v4*', 'qabs.*'],
  copies: [
    'casinoTabs.*',
    'cms.*',
    'gamesByCategory.v4.*',
    'lobbyCategories.*',
    'mainCategories.v2.*',
    'providers.v2.*',
    'tabbar.*',
  ],
  installation: [
    'authServerClockOffsetMs',
    'authTokens*',
    'deviceAuthenticated',
    'deviceId',
    'deviceRegistered',
    'firebaseAppInstanceIdSent:*',
    'installedScriptBuild',
    'installedScripts',
    'unfinishedStarts',
    'UTM_Tags',
    'wheel-result-shown:*',
    'ZOVOROZ_BADGE_CACHE_V1',
  ],
} as const;

type Matching<Pattern> = Pattern extends `${infer Start}*` ? `${Start}${string}` : Pattern;

export type StoredKey = Matching<(typeof STORED_KEYS)[keyof typeof STORED_KEYS][number]>;
