import { randomUUID } from 'node:crypto';
import type { Brand, Context } from '../context';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  Mutation,
  MutationMarkWheelSpinResultShownArgs,
  MutationSpinWheelArgs,
  Query,
  SpinGrantStatus,
  SpinResult,
  WheelBand,
  WheelSector,
} from '../generated/federated';
import { formatUnits } from '../markets';
import { grantMoney, type HeldBonus } from '../players/bonuses';
import type { WheelSpin } from '../players/player';
import { textsOf } from '../texts';

const CAMPAIGN = 'wheel-of-the-day';
const SPINS_A_DAY = 3;
/** How long a prize is on its way to the player's account, in the situations that show it. */
const GRANT_MS = 5_000;

/** Fields of a wheel in turn, then the fields without a prize. The highest prize has gold. */
const COLOURS: Record<Brand, [string[], string]> = {
  orvane: [['#0a9c8d', '#6a35c9', '#0b6f96', '#8f46e8'], '#1d1838'],
  draxa: [['#0a9c8d', '#6a35c9', '#0b6f96', '#8f46e8'], '#1d1838'],
  tamsic: [['#0b78e3', '#d81f7a', '#0a45b5', '#15a3d8'], '#0a1c4d'],
  rumbo88: [['#d6157f', '#178a5f', '#8e0f62', '#e0562b'], '#3a0730'],
  quenza: [['#ea7a0c', '#2f8f35', '#b93d0a', '#4a5560'], '#222428'],
};
const GOLD = '#f6c233';

type Prize = 'money' | 'spins' | 'game' | 'nothing' | 'jackpot';

/** Eight, four and sixteen fields. */
const PRIZES: Prize[][] = [
  ['jackpot', 'spins', 'nothing', 'money', 'game', 'money', 'nothing', 'spins'],
  ['jackpot', 'game', 'money', 'nothing'],
  [
    ...(['jackpot', 'spins', 'money', 'nothing', 'game', 'money', 'spins', 'nothing'] as const),
    ...(['money', 'game', 'spins', 'nothing', 'money', 'spins', 'game', 'nothing'] as const),
  ],
];

const ICONS = { money: 'coin', spins: 'star', game: 'book', jackpot: 'diamond' } as const;

/** Units of money, or how many spins. */
const worthOf = (prize: Prize | undefined, level: number, position: number): number => {
  const step = (level + 1) * (position + 1);
  if (prize === 'jackpot') return 1000 * (level + 1);
  return prize === 'game' ? 10 * (level + 1) : 5 * step;
};

function wheelBand(level: number, context: Context): WheelBand {
  const { wheel } = textsOf(context);
  const [colours, dark] = COLOURS[context.brand];
  const labelOf = (prize: Prize, position: number) => {
    const worth = worthOf(prize, level, position);
    if (prize === 'nothing') return wheel.nothing;
    if (prize === 'spins') return wheel.spins(worth);
    if (prize === 'game') return wheel.spinsOnGame(worth);
    return formatUnits(context.market, worth);
  };
  return {
    id: `wheel-${level}`,
    externalId: `level-${level}`,
    name: wheel.bands[level],
    title: wheel.bands[level],
    position: level,
    spinDurationMs: 5000,
    buttonTitle: wheel.spin,
    buttonTitleAnimation: wheel.spinning,
    buttonTitleWin: wheel.collect,
    buttonTitleNoPrize: wheel.again,
    buttonMobileAppLinkWin: '/promo',
    buttonMobileAppLinkNoPrize: '/casino',
    buttonWebLinkWin: '/promo',
    buttonWebLinkNoPrize: '/games',
    winText: wheel.win,
    noPrizeText: wheel.noPrize,
    conditionText: wheel.condition([10, 50, 500][level] ?? 0),
    rules: wheel.rules,
    sectors: PRIZES[level]?.map((prize, position) => {
      const label = labelOf(prize, position);
      const colour = prize === 'jackpot' ? GOLD : colours[position % colours.length];
      return {
        id: `wheel-${level}-${position}`,
        position,
        label,
        title: label,
        type:
          prize === 'nothing' ? 'NO_PRIZE' : prize === 'money' || prize === 'jackpot' ? 'BONUS' : 'FREESPINS',
        rewardBonusCampaignId: null,
        color: colour,
        sectorColor: prize === 'nothing' ? dark : colour,
        textColor: prize === 'jackpot' ? '#3a2205' : '#ffffff',
        iconUrl: prize === 'nothing' ? null : context.address(`/pictures/motif/${ICONS[prize]}.png?w=120`),
      };
    }),
  };
}

/** The end of the player's day: the next midnight, or the next full minute. */
function resetAt(context: Context): string {
  const day = context.holds('wheel-minute') ? 60_000 : 86_400_000;
  return new Date(Math.floor(Date.now() / day + 1) * day).toISOString();
}

/** The wheel that the player's spins are for. */
const levelOf = (context: Context) =>
  context.holds('wheel-large') ? 2 : context.holds('wheel-small') ? 1 : 0;

/** Each spin belongs to the day that it was made in. */
const spinsLeft = (context: Context) =>
  context.holds('wheel-locked')
    ? 0
    : SPINS_A_DAY - context.player().wheelSpins.filter((spin) => spin.resetAt === resetAt(context)).length;

function grantOf(spin: WheelSpin, sector: WheelSector | undefined, context: Context): SpinGrantStatus {
  if (sector?.type === 'NO_PRIZE') return 'NOT_REQUIRED';
  const fails = context.holds('grant-fails');
  if (!fails && !context.holds('grant-pending')) return 'GRANTED';
  if (Date.now() - Date.parse(spin.createdAt) < GRANT_MS) return 'PENDING';
  return fails ? 'FAILED' : 'GRANTED';
}

/** A prize that has arrived is a bonus like the others. */
function award(spin: WheelSpin, context: Context): void {
  const { level, position } = spin;
  const player = context.player();
  const sector = wheelBand(level, context).sectors?.[position];
  if (grantOf(spin, sector ?? undefined, context) !== 'GRANTED') return;
  const worth = worthOf(PRIZES[level]?.[position], level, position);
  const isMoney = sector?.type === 'BONUS';
  const held: HeldBonus = {
    id: Math.max(9000, ...player.bonuses.map(({ id }) => id)) + 1,
    name: isMoney ? 'gift' : 'spins',
    status: 'ACTIVE FS',
    acceptedAt: spin.createdAt,
    expiredAt: new Date(Date.now() + 86_400_000).toISOString(),
    prize: { label: sector?.label ?? '', spins: isMoney ? undefined : worth },
  };
  if (isMoney) grantMoney(player, held, worth, context.market);
  player.bonuses.unshift(held);
}

function resultOf(spin: WheelSpin, context: Context): SpinResult {
  const wheel = wheelBand(spin.level, context);
  const sector = wheel.sectors?.[spin.position] ?? undefined;
  return {
    spinId: spin.id,
    campaignId: CAMPAIGN,
    spinNo: context.player().wheelSpins.length,
    wheelId: wheel.id,
    spinDurationMs: wheel.spinDurationMs,
    wheel,
    sector,
    grantStatus: grantOf(spin, sector, context),
    spinsRemaining: spinsLeft(context),
    resetAt: spin.resetAt,
    replayed: false,
  };
}

export const wheelQueries = {
  wheelCampaign: (_args, context) => ({
    campaignId: CAMPAIGN,
    name: textsOf(context).wheel.name,
    currentVersionId: '1',
    wheels: [0, 1, 2].map((level) => wheelBand(level, context)),
  }),
  wheelState: (_args, context) => {
    const spinsRemaining = spinsLeft(context);
    const isLocked = context.holds('wheel-locked');
    const lockedWheel = isLocked ? null : wheelBand(levelOf(context), context);
    return {
      campaignId: CAMPAIGN,
      status: isLocked ? 'LOCKED' : spinsRemaining > 0 ? 'ELIGIBLE' : 'SPENT',
      lockedWheelId: lockedWheel?.id,
      lockedWheel,
      spinsRemaining,
      resetAt: resetAt(context),
    };
  },
  wheelPendingSpinResult: (_args, context) => {
    const unseen = context.player().wheelSpins.find(({ shown }) => !shown);
    return unseen ? resultOf(unseen, context) : null;
  },
  wheelSpins: (_args, context) => ({
    items: context.player().wheelSpins.map(({ id, level, position, createdAt }) => {
      const wheel = wheelBand(level, context);
      const sector = wheel.sectors?.[position];
      return {
        id,
        createdAt,
        wheelId: wheel.id,
        wheelName: wheel.name,
        sectorId: sector?.id,
        sectorLabel: sector?.label,
        sectorType: sector?.type,
        sectorColor: sector?.sectorColor,
      };
    }),
  }),
} satisfies Partial<Resolvers<Query>>;

export const wheelMutations = {
  /** The same key answers the same spin, so that a lost answer costs nobody a spin. */
  spinWheel: ({ campaignId, idempotencyKey }: MutationSpinWheelArgs, context) => {
    const player = context.player();
    if (campaignId !== CAMPAIGN) throw failure('promoManagement.errors.campaign_changed');
    const known = player.wheelSpins.find(({ key }) => key === idempotencyKey);
    if (known) return { ...resultOf(known, context), replayed: true };
    if (spinsLeft(context) <= 0) throw failure('promoManagement.errors.spin_not_allowed');
    const level = levelOf(context);
    const spin = {
      id: randomUUID(),
      key: idempotencyKey,
      level,
      // A prize first, and every field in turn.
      position: (player.wheelSpins.length * 3 + 1) % (PRIZES[level]?.length ?? 1),
      createdAt: new Date().toISOString(),
      resetAt: resetAt(context),
      shown: false,
    };
    player.wheelSpins.unshift(spin);
    if (context.holds('grant-pending')) setTimeout(() => award(spin, context), GRANT_MS).unref();
    else award(spin, context);
    return resultOf(spin, context);
  },
  markWheelSpinResultShown: ({ spinId }: MutationMarkWheelSpinResultShownArgs, context) => {
    const spin = context.player().wheelSpins.find(({ id }) => id === spinId);
    if (spin) spin.shown = true;
    return !!spin;
  },
} satisfies Partial<Resolvers<Mutation>>;
