import { apolloClient } from '@/shared/api';
import type { SpinResult, WheelSpinItem } from '../model';
import {
  MarkWheelSpinResultShownDocument,
  SpinWheelDocument,
  WheelBoardDocument,
  WheelPendingSpinResultDocument,
  WheelSpinsDocument,
} from './wheel.federated';

const fetchPolicy = 'network-only';

export async function fetchWheelBoard() {
  const { data } = await apolloClient.query({ query: WheelBoardDocument, fetchPolicy });
  return { campaign: data?.wheelCampaign ?? null, state: data?.wheelState ?? null };
}

export async function fetchWheelPendingSpinResult(): Promise<SpinResult | null> {
  const { data } = await apolloClient.query({ query: WheelPendingSpinResultDocument, fetchPolicy });
  const result = data?.wheelPendingSpinResult;
  return result?.sector ? result : null;
}

/** The latest spins, newest first. */
export async function fetchWheelSpins(): Promise<WheelSpinItem[]> {
  const variables = { page: 1, limit: 20 };
  const { data } = await apolloClient.query({ query: WheelSpinsDocument, variables, fetchPolicy });
  if (data && !data.wheelSpins) throw new Error('Empty list of spins');
  const time = ({ createdAt }: WheelSpinItem) => createdAt ?? '';
  return [...(data?.wheelSpins?.items ?? [])].sort((a, b) => (time(a) < time(b) ? 1 : -1));
}

/**
 * The server answers a repeated key with the same spin and never spins twice. An answer without the sector does not say
 * whether the player has won, so it counts as none.
 */
export async function requestSpin(campaignId: string, idempotencyKey: string): Promise<SpinResult> {
  const variables = { campaignId, idempotencyKey };
  const { data } = await apolloClient.mutate({ mutation: SpinWheelDocument, variables });
  if (!data?.spinWheel?.sector) throw new Error('Empty spin answer');
  return data.spinWheel;
}

export async function markResultShown(spinId: string): Promise<boolean> {
  const { data } = await apolloClient.mutate({
    mutation: MarkWheelSpinResultShownDocument,
    variables: { spinId },
  });
  return data?.markWheelSpinResultShown === true;
}
