import type {
  BankAccount,
  BankCards,
  CasinoBet,
  FinTransaction,
  User,
  UserNotificationSettings,
  UserProfileBalance,
} from '../generated/federated';
import type { Market } from '../markets';
import { demoBonuses, type HeldBonus } from './bonuses';
import { demoHistory } from './history';

export type Standing = 'active' | 'excluded' | 'excluded-for-good' | 'blocked' | 'restricted';

export type WheelSpin = {
  id: string;
  key: string;
  /** The wheel and its field. */
  level: number;
  position: number;
  createdAt: string;
  resetAt: string;
  shown: boolean;
};

export type Player = {
  user: User & { balance: UserProfileBalance };
  password?: string;
  standing: Standing;
  /** When the player's own exclusion ends. */
  excludedUntil?: string;
  /** Identity checks that ended in a refusal. */
  refusedChecks: number;
  /** Came from the old platform and has not signed in here yet. */
  awaitsMigration: boolean;
  favourites: number[];
  notifications: UserNotificationSettings;
  transactions: FinTransaction[];
  bets: CasinoBet[];
  bankAccounts: BankAccount[];
  bankCards: BankCards[];
  bonuses: HeldBonus[];
  /** Newest first. */
  wheelSpins: WheelSpin[];
};

export const DEMO_PASSWORD = 'Demo1234';

export function createPlayer(
  market: Market,
  user: Omit<Player['user'], 'balance'>,
  password?: string,
): Player {
  return {
    user: {
      emailConfirmed: false,
      phoneConfirmed: false,
      kycStatus: 'NOT_CONFIRMED',
      currencyId: market.currency,
      hasPassword: !!password,
      politicallyExposed: false,
      isMigrated: false,
      migrationDepositCount: 0,
      settings: { needKycBeforeWithdrawal: market.kyc !== 'none' },
      balance: { amount: 0, bonusAmount: 0, lockedAmount: 0, bonusLockedAmount: 0 },
      ...user,
    },
    password,
    standing: 'active',
    refusedChecks: 0,
    awaitsMigration: false,
    favourites: [],
    notifications: {
      allDisabled: false,
      emailDisabled: false,
      smsDisabled: false,
      pushDisabled: false,
      callDisabled: true,
      viberDisabled: false,
    },
    transactions: [],
    bets: [],
    bankAccounts: [],
    bankCards: [],
    bonuses: [],
    wheelSpins: [],
  };
}

/** Belongs to another player: whoever adds the same number cannot verify it. */
const takenAccount = (): BankAccount => ({
  id: 35,
  accountNumber: '325000000055554444',
  status: 'VERIFIED',
  canVerify: false,
  createdAt: new Date().toISOString(),
});

const FIRST_DEMO_ID = 700_001;

/** The ready players of a market. The order of those with a number of their own is its last digit, from 1. */
export function createDemoPlayers(market: Market): Player[] {
  const demo = (name: string, change: Partial<User> = {}, standing: Standing = 'active') => ({
    name,
    change,
    standing,
  });
  const players = [
    demo('player', { kycStatus: 'CONFIRMED', userName: 'MoonlitFox' }),
    demo('new', {
      emailConfirmed: false,
      phoneConfirmed: false,
      firstName: null,
      lastName: null,
      birthdate: null,
    }),
    demo('migrated', { isMigrated: true }),
    demo('excluded', {}, 'excluded'),
    demo('forever', {}, 'excluded-for-good'),
    demo('blocked', {}, 'blocked'),
    demo('restricted', {}, 'restricted'),
    demo('review', { kycStatus: 'PROCESSING' }),
    demo('duplicate', {
      kycStatus: 'REJECTED',
      kycRejectReason: 'DUPLICATE',
      kycDuplicateAccounts: [
        { email: 'pl***@demo.test', phone: `${market.dialCode} *** *** ${market.examplePhone.slice(-1)}1` },
      ],
    }),
    demo('codes', { hasPassword: false }),
    demo('phoneless', { phone: null, phoneConfirmed: false }),
    // Of another country; there is no e-mail address.
    demo('abroad', { phone: '4915123456789', email: null, emailConfirmed: false }),
  ].map(({ name, change, standing }, index) => {
    const player = createPlayer(
      market,
      {
        id: FIRST_DEMO_ID + index,
        email: `${name}@demo.test`,
        phone: `${market.dialCode.slice(1)}${market.examplePhone}${(index + 1) % 10}`,
        emailConfirmed: true,
        phoneConfirmed: true,
        firstName: market.firstNames[index % market.firstNames.length],
        lastName: market.lastNames[index % market.lastNames.length],
        birthdate: '1991-04-17',
        ...change,
      },
      change.hasPassword === false ? undefined : DEMO_PASSWORD,
    );
    if (name === 'migrated') player.bankAccounts.push(takenAccount());
    return { ...player, standing, awaitsMigration: name === 'migrated' };
  });

  const [main] = players;
  if (main) {
    const { unit } = market;
    main.user.kycAddress = {
      country: market.iso,
      city: market.city,
      street: 'Garden Street',
      buildingNumber: '12',
      postcode: '40012',
    };
    Object.assign(main, demoHistory(market), { bonuses: demoBonuses() });
    const waiting = main.transactions.filter(
      ({ type, status }) => type === 'WITHDRAWAL' && status === 'PENDING',
    );
    main.user.balance = {
      amount: 248.5 * unit,
      lockedAmount: waiting.reduce((sum, { amount }) => sum + (amount ?? 0), 0),
      bonusLockedAmount: 0,
    };
  }
  return players;
}
