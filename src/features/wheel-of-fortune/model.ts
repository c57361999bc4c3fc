import {
  getErrorExtension,
  getGraphQLErrorKey,
  getGraphQLErrors,
  PromoManagementGraphQLErrorKey,
} from '@/shared/api';
import { type DocumentType, WheelStateStatus } from '@/shared/api/federated';
import { parseDate } from '@/shared/lib/dates';
import { serverNow } from '@/shared/session';
import type { SpinWheelDocument, WheelBoardDocument, WheelSpinsDocument } from './api/wheel.federated';

type Board = DocumentType<typeof WheelBoardDocument>;
type Spins = NonNullable<DocumentType<typeof WheelSpinsDocument>['wheelSpins']>;

export type WheelCampaign = NonNullable<Board['wheelCampaign']>;
/** What the player may do in the present period. */
export type WheelState = NonNullable<Board['wheelState']>;
export type SpinResult = NonNullable<DocumentType<typeof SpinWheelDocument>['spinWheel']>;
export type WheelSpinItem = NonNullable<Spins['items']>[number];
/** One of the campaign's wheels. */
export type WheelBand = NonNullable<WheelCampaign['wheels']>[number];
export type WheelSector = NonNullable<WheelBand['sectors']>[number];

/** Every other type of sector holds a prize. */
export const NO_PRIZE_SECTOR_TYPE = 'NO_PRIZE';

export const isWin = ({ sector }: Pick<SpinResult, 'sector'>): boolean =>
  sector?.type !== NO_PRIZE_SECTOR_TYPE;

export const WHEEL_ERROR = {
  spinNotAllowed: PromoManagementGraphQLErrorKey.SPIN_NOT_ALLOWED,
  wheelNotConfigured: PromoManagementGraphQLErrorKey.WHEEL_NOT_CONFIGURED,
  campaignChanged: PromoManagementGraphQLErrorKey.CAMPAIGN_CHANGED,
  spinRateLimited: PromoManagementGraphQLErrorKey.SPIN_RATE_LIMITED,
  spinTemporarilyUnavailable: PromoManagementGraphQLErrorKey.SPIN_TEMPORARILY_UNAVAILABLE,
  /** The server did not answer, or with an error that is not about the wheel. */
  network: 'NETWORK',
  unknown: 'UNKNOWN',
} as const;
export type WheelErrorCode = (typeof WHEEL_ERROR)[keyof typeof WHEEL_ERROR];

export function toWheelErrorCode(failure: unknown): WheelErrorCode {
  // A proxy that gives up sends errors without code and key: the server may have spun.
  const isFromServer = getGraphQLErrors(failure).some(
    (error) => getErrorExtension(error, 'code') || getErrorExtension(error, 'key'),
  );
  if (!isFromServer) return WHEEL_ERROR.network;
  const key = getGraphQLErrorKey(failure);
  return Object.values(WHEEL_ERROR).find((code) => code === key) ?? WHEEL_ERROR.unknown;
}

export const bandTitle = ({ title, name }: WheelBand): string => title || name || '';
export const sectorTitle = ({ title, label }: WheelSector): string => title || label || '';
export const sectorColor = (sector: WheelSector): string | undefined =>
  sector.sectorColor || sector.color || undefined;

/** The time of a server's text; an invalid one counts as long past. */
export const timeOf = (text: string | null | undefined): number => parseDate(text)?.getTime() ?? 0;

export const getSpinsAvailable = (state: WheelState | null, now = serverNow()): number =>
  state?.status === WheelStateStatus.Eligible && timeOf(state.resetAt) > now
    ? (state.spinsRemaining ?? 0)
    : 0;

export type WheelEntry = {
  /** Whether the menu offers the wheel. */
  visible: boolean;
  /** Spins that wait for the player. */
  badgeCount: number;
};

type WheelReading = {
  isAuth: boolean;
  loaded: boolean;
  loadError: WheelErrorCode | null;
  campaign: WheelCampaign | null;
  state: WheelState | null;
  pendingResult: SpinResult | null;
};

/** Visitors are always invited. If the wheel failed to load, a player can open it to try again. */
export function getWheelEntry(wheel: WheelReading, now = serverNow()): WheelEntry {
  if (!wheel.isAuth) return { visible: true, badgeCount: 0 };
  if (!wheel.loaded && !wheel.loadError) return { visible: false, badgeCount: 0 };
  return {
    visible: !!(wheel.campaign || wheel.pendingResult || wheel.loadError),
    badgeCount: getSpinsAvailable(wheel.state, now),
  };
}
