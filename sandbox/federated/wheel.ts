import { randomUUID } from 'node:crypto';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  Mutation,
  MutationMarkWheelSpinResultShownArgs,
  MutationSpinWheelArgs,
  Query,
  SpinResult,
  WheelBand,
} from '../generated/federated';
import { formatUnits } from '../markets';
import type { Player } from '../players/player';
import { textsOf } from '../texts';

const CAMPAIGN = 'wheel-of-the-day';
const SPINS_A_DAY = 3;

const COLOURS = ['#7b2ff7', '#f2b632', '#1f9ce4', '#ef476f', '#2bb673', '#ff8c2b', '#4a4ae8', '#c2257c'];

function wheelBand(level: number, context: Context): WheelBand {
  const { wheel } = textsOf(context);
  const money = (units: number) => formatUnits(context.market, units * (level + 1));
  const prizes: [string, string][] = [
    [money(5), 'BONUS'],
    [wheel.spins(10 * (level + 1)), 'FREESPINS'],
    [wheel.nothing, 'NO_PRIZE'],
    [money(20), 'BONUS'],
    [wheel.spins(25 * (level + 1)), 'FREESPINS'],
    [money(2), 'BONUS'],
    [wheel.nothing, 'NO_PRIZE'],
    [money(100), 'BONUS'],
  ];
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
    conditionText: wheel.condition([0, 50, 500][level] ?? 0),
    rules: wheel.rules,
    sectors: prizes.map(([label, type], position) => ({
      id: `wheel-${level}-${position}`,
      position,
      label,
      title: label,
      type,
      rewardBonusCampaignId: null,
      color: COLOURS[position],
      sectorColor: type === 'NO_PRIZE' ? '#2a2540' : COLOURS[position],
      textColor: '#ffffff',
      iconUrl:
        type === 'NO_PRIZE'
          ? null
          : context.address(`/pictures/icon/${type === 'BONUS' ? 'jackpots' : 'new'}.svg`),
    })),
  };
}

/** The next midnight, when everybody has new spins. */
function resetAt(): string {
  const midnight = new Date();
  midnight.setUTCHours(24, 0, 0, 0);
  return midnight.toISOString();
}

const spinsLeft = ({ wheelSpins }: Player) =>
  SPINS_A_DAY -
  wheelSpins.filter(({ createdAt }) => createdAt.slice(0, 10) === new Date().toISOString().slice(0, 10))
    .length;

function resultOf(spin: Player['wheelSpins'][number], player: Player, context: Context): SpinResult {
  const wheel = wheelBand(0, context);
  const sector = wheel.sectors?.[spin.position];
  return {
    spinId: spin.id,
    campaignId: CAMPAIGN,
    spinNo: player.wheelSpins.length,
    wheelId: wheel.id,
    spinDurationMs: wheel.spinDurationMs,
    wheel,
    sector,
    grantStatus: sector?.type === 'NO_PRIZE' ? 'NOT_REQUIRED' : 'GRANTED',
    spinsRemaining: spinsLeft(player),
    resetAt: resetAt(),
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
    const spinsRemaining = spinsLeft(context.player());
    const lockedWheel = wheelBand(0, context);
    return {
      campaignId: CAMPAIGN,
      status: spinsRemaining > 0 ? 'ELIGIBLE' : 'SPENT',
      lockedWheelId: lockedWheel.id,
      lockedWheel,
      spinsRemaining,
      resetAt: resetAt(),
    };
  },
  wheelPendingSpinResult: (_args, context) => {
    const player = context.player();
    const unseen = player.wheelSpins.find(({ shown }) => !shown);
    return unseen ? resultOf(unseen, player, context) : null;
  },
  wheelSpins: (_args, context) => {
    const wheel = wheelBand(0, context);
    return {
      items: context.player().wheelSpins.map(({ id, position, createdAt }) => {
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
    };
  },
} satisfies Partial<Resolvers<Query>>;

export const wheelMutations = {
  /** The same key answers the same spin, so that a lost answer costs nobody a spin. */
  spinWheel: ({ campaignId, idempotencyKey }: MutationSpinWheelArgs, context) => {
    const player = context.player();
    if (campaignId !== CAMPAIGN) throw failure('promoManagement.errors.campaign_changed');
    const known = player.wheelSpins.find(({ key }) => key === idempotencyKey);
    if (known) return { ...resultOf(known, player, context), replayed: true };
    if (spinsLeft(player) <= 0) throw failure('promoManagement.errors.spin_not_allowed');
    const spin = {
      id: randomUUID(),
      key: idempotencyKey,
      position: player.wheelSpins.length % 8,
      createdAt: new Date().toISOString(),
      shown: false,
    };
    player.wheelSpins.unshift(spin);
    return resultOf(spin, player, context);
  },
  markWheelSpinResultShown: ({ spinId }: MutationMarkWheelSpinResultShownArgs, context) => {
    const spin = context.player().wheelSpins.find(({ id }) => id === spinId);
    if (spin) spin.shown = true;
    return !!spin;
  },
} satisfies Partial<Resolvers<Mutation>>;
