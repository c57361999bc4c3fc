import { GAMES } from '../casino/games';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  ActiveUserBonus,
  Bonus,
  CasinoSettings,
  Mutation,
  MutationApplyBonusArgs,
  MutationCancelBonusByPlayerArgs,
  Query,
  QueryGetUserBonusArgs,
  UserBonus,
} from '../generated/federated';
import {
  BONUSES,
  type BonusName,
  campaignOf,
  everyBonus,
  grantMoney,
  type HeldBonus,
  letTimePass,
  moneyOf,
} from '../players/bonuses';
import type { Player } from '../players/player';
import { textsOf } from '../texts';

const spinGames = GAMES.filter(({ kind }) => kind === 'slot')
  .slice(0, 8)
  .map(({ gameId }) => gameId);

const casinoSettings = (name: BonusName, { market }: Context): CasinoSettings | null => {
  const { freeSpins, minDeposit = 0 } = BONUSES[name];
  if (!freeSpins) return { freespinSettings: null, games: [] };
  return {
    games: [],
    freespinSettings: {
      freespinsCount: freeSpins,
      freespinsCalculation: 'fixed',
      gameIds: spinGames,
      minDeposit: minDeposit * market.unit * 100,
      depositBasedLevels: [],
    },
  };
};

/** What an offer and a bonus that the player holds have in common. */
function shared(name: BonusName, context: Context) {
  const { bonuses } = textsOf(context);
  const { unit } = context.market;
  const { name: title, short, full } = bonuses[name];
  const { amount, percentage, upTo, minDeposit, label, mini } = BONUSES[name];
  return {
    title,
    campaignId: campaignOf(name),
    bonusAmount: amount ? amount * unit : null,
    bonusPercentage: percentage ?? null,
    maxBonusAmount: upTo ? upTo * unit : null,
    displayInMiniBonuses: mini,
    miniBonusName: title,
    minDeposit: minDeposit ? minDeposit * unit : null,
    depositBasedBonusLevels: [],
    rulesUrl: '/page/terms',
    appDeeplinkRulesUrl: '/page/terms',
    shortBio: short,
    fullBio: full,
    rulesText: bonuses.rules,
    buttonText: bonuses.continue,
    availableButtonName: bonuses.claim,
    redirectUrl: minDeposit ? '/deposit' : '/games',
    redirectMobileAppUrl: minDeposit ? '/deposit' : '/casino',
    icon: { url: context.address(`/pictures/bonus-icon/${name}.png?w=160`) },
    image: { url: context.address(`/pictures/bonus/${name}.png?w=720`) },
    labels: label
      ? [
          {
            text: bonuses.labels[label],
            textColor: '#ffffff',
            backgroundColor: '#7b2ff7',
            backgroundMobileGradient: { colors: ['#7b2ff7', '#ff4fa3'], locations: [0, 1] },
          },
        ]
      : [],
    teaserButtonName: bonuses.details,
    teaserActiveButtonName: bonuses.continue,
    content: [{ userBonusStatus: 'pending', fullBio: bonuses.pending }],
    casinoSettings: casinoSettings(name, context),
  };
}

function offer(name: BonusName, context: Context): Bonus {
  const { title, ...fields } = shared(name, context);
  return {
    __typename: 'Bonus',
    id: BONUSES[name].id,
    type: BONUSES[name].type,
    name: title,
    ...fields,
    loggedOutButtonText: textsOf(context).bonuses.signUp,
    loggedOutRedirectUrl: '/signUp',
    loggedOutRedirectMobileAppUrl: '/signUp',
  };
}

const wagerProgress = ({ wager }: HeldBonus, { market }: Context) =>
  wager
    ? {
        percentage: Math.round((wager.done / wager.required) * 100),
        wageredAmount: wager.done * market.unit * 100,
        totalRequired: wager.required * market.unit * 100,
      }
    : null;

/** A bonus that the player holds. A prize of the wheel has its own name and the rules of a bonus. */
function sharedOf({ name, prize, money }: HeldBonus, context: Context) {
  const fields = shared(name, context);
  if (!prize) return fields;
  const { wheel } = textsOf(context);
  return {
    ...fields,
    title: prize.label,
    miniBonusName: prize.label,
    bonusAmount: money ? money * context.market.unit : null,
    shortBio: wheel.name,
    fullBio: wheel.prize,
  };
}

function heldBonus(held: HeldBonus, context: Context): UserBonus {
  const { title, ...fields } = sharedOf(held, context);
  const freeSpins = held.prize?.spins ?? BONUSES[held.name].freeSpins;
  return {
    __typename: 'UserBonus',
    id: held.id,
    bonusId: BONUSES[held.name].id,
    status: held.status,
    expiredAt: held.expiredAt,
    hideTimer: false,
    canceledAt: held.canceledAt ?? null,
    bonusName: title,
    bonusType: BONUSES[held.name].type,
    cashbackPercentage: BONUSES[held.name].cashback ?? null,
    fullBioHeader: title,
    wager: 30,
    ...fields,
    wagerProgress: wagerProgress(held, context),
    freespinBonusBalance: freeSpins
      ? {
          freespinStartCount: freeSpins,
          freespinCurrentCount: freeSpins - (held.spinsPlayed ?? 0),
        }
      : null,
  };
}

const RUNNING = ['PENDING', 'ACTIVE', 'AVAILABLE', 'ACTIVE FS', 'AWAITING_FS'];

const activeBonus = (held: HeldBonus, context: Context): ActiveUserBonus => {
  const { title, campaignId, minDeposit, icon, depositBasedBonusLevels, casinoSettings } = sharedOf(
    held,
    context,
  );
  return {
    id: held.id,
    campaignId,
    bonusId: BONUSES[held.name].id,
    status: held.status,
    ranking: 1,
    acceptedAt: held.acceptedAt,
    activatedAt: held.status === 'PENDING' ? null : held.acceptedAt,
    expiredAt: held.expiredAt,
    minutesToDeposit: held.status === 'PENDING' ? 3 * 24 * 60 : null,
    bonusName: title,
    minDeposit,
    depositCardName: title,
    blockBonusBalance: false,
    bonusBalance: { amount: moneyOf(held) * context.market.unit },
    paymentMethodEligibility: 'all',
    eligiblePaymentMethods: [],
    depositBasedBonusLevels,
    withdrawalsBlocked: context.holds('blocking-bonus'),
    casinoSettings,
    icon,
    wagerProgress: wagerProgress(held, context),
  };
};

/** The player's bonuses as they are at this moment. */
function bonusesOf(player: Player, context: Context): HeldBonus[] {
  const { bonuses } = player;
  if (context.holds('every-bonus') && !bonuses.some(({ id }) => id === everyBonus()[0]?.id)) {
    player.bonuses = everyBonus();
  }
  letTimePass(player.bonuses);
  return player.bonuses;
}

export const bonusQueries = {
  promoPageBonuses: (_args, context) => {
    const player = context.visitor();
    const held = player ? bonusesOf(player, context) : [];
    const names = Object.keys(BONUSES) as BonusName[];
    const offers = names.filter(
      (name) => BONUSES[name].isOffer && !held.some((bonus) => bonus.name === name),
    );
    return {
      success: true,
      items: [
        ...held.map((bonus) => heldBonus(bonus, context)),
        ...offers.map((name) => offer(name, context)),
      ],
    };
  },
  activeUserBonuses: (_args, context) => ({
    userBonuses: bonusesOf(context.player(), context)
      .filter(({ status }) => RUNNING.includes(status))
      .map((held) => activeBonus(held, context)),
  }),
  getUserBonus: ({ userBonusId }: QueryGetUserBonusArgs, context) => {
    const held = bonusesOf(context.player(), context).find(({ id }) => id === userBonusId);
    return { userBonus: held ? { id: held.id, bonusId: BONUSES[held.name].id, status: held.status } : null };
  },
} satisfies Partial<Resolvers<Query>>;

const findHeld = (userBonusId: number | null | undefined, context: Context) => {
  const held = bonusesOf(context.player(), context).find(({ id }) => id === userBonusId);
  if (!held) throw failure('wallet.errors.user_bonus_not_found');
  return held;
};

/** How long the game's provider needs to grant free spins. */
const SPINS_TAKE_MS = 10_000;

export const bonusMutations = {
  applyBonus: ({ userBonusId }: MutationApplyBonusArgs, context) => {
    const held = findHeld(userBonusId, context);
    if (held.status !== 'AVAILABLE') throw failure('wallet.errors.bonus_not_available');
    const { minDeposit, freeSpins, amount = 0 } = BONUSES[held.name];
    if (minDeposit) held.status = 'PENDING';
    else if (freeSpins) held.status = 'AWAITING_FS';
    else grantMoney(context.player(), held, amount, context.market);
    if (held.status === 'AWAITING_FS') held.decidedAt = new Date(Date.now() + SPINS_TAKE_MS).toISOString();
    return { success: true };
  },
  cancelBonusByPlayer: ({ userBonusId }: MutationCancelBonusByPlayerArgs, context) => {
    Object.assign(findHeld(userBonusId, context), {
      status: 'CANCELLED_BY_PLAYER',
      canceledAt: new Date().toISOString(),
    });
    return { success: true };
  },
} satisfies Partial<Resolvers<Mutation>>;
