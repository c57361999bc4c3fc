/**
 * Every key that the application stores on the device, by owner; `*` stands for any text. The player's keys are
 * deleted when his session ends, even if the module that wrote them is not loaded. `storage.set` does not compile
 * with a key that is missing here. Copies can always be deleted, because the server sends them again: `copies` are
 * the same for everyone, `playerCopies` are the player's. What is under `player` exists on this device only.
 * `playerMoney` is what he has on its way: if he signs in again in the same run of the application, he gets it back.
 */
export const STORED_KEYS = {
  player: ['searchHistory', 'signedIn'],
  playerMoney: [
    'followedDeposits',
    'lostReferences',
    'manualTransfer',
    'moneyOwner',
    'runningDeposit',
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
    'unfinishedStarts',
    'UTM_Tags',
    'wheel-result-shown:*',
    'ZOVOROZ_BADGE_CACHE_V1',
  ],
} as const;

type Matching<Pattern> = Pattern extends `${infer Start}*` ? `${Start}${string}` : Pattern;

export type StoredKey = Matching<(typeof STORED_KEYS)[keyof typeof STORED_KEYS][number]>;
