import {
  ApplyBonusDocument,
  BonusStatus,
  CancelBonusByPlayerDocument,
  type PromoPage,
  reloadActiveUserBonuses,
  reloadPromoPageBonuses,
  type UserBonus,
} from '@/entities/bonus';
import { useProfile } from '@/entities/profile';
import { apolloClient } from '@/shared/api';
import { t } from '@/shared/i18n';
import { rememberPlayer } from '@/shared/session';
import { assertSucceeded, isUndone, usePressLock } from '@/shared/submission';
import { showToastError, showToastSuccess, showToastWarning } from '@/shared/ui';

type Status = UserBonus['status'];
type Variables = { bonusId: number; userBonusId: number };

const APPLIED: ReadonlySet<Status> = new Set([
  BonusStatus.PENDING,
  BonusStatus.ACTIVE,
  BonusStatus.ACTIVE_FS,
  BonusStatus.AWAITING_FS,
  BonusStatus.SUCCESS,
]);

const changes = {
  apply: {
    async send(variables: Variables) {
      const { data } = await apolloClient.mutate({ mutation: ApplyBonusDocument, variables });
      assertSucceeded(data?.applyBonus);
    },
    isDone: (status: Status) => APPLIED.has(status),
    success: 'promo:applySuccess',
    error: 'promo:applyError',
  },
  cancel: {
    async send(variables: Variables) {
      const { data } = await apolloClient.mutate({ mutation: CancelBonusByPlayerDocument, variables });
      assertSucceeded(data?.cancelBonusByPlayer);
    },
    isDone: (status: Status) => status === BonusStatus.CANCELLED_BY_PLAYER,
    success: 'promo:cancelSuccess',
    error: 'promo:cancelError',
  },
} as const;

const outcomeOf = (failure: unknown) => (isUndone(failure) ? 'refused' : 'unanswered');

/**
 * Accepts or cancels a bonus and tells the player the result. The lists are reloaded first: what they show as done is
 * done, even if its answer got lost. Never fails.
 */
async function changeBonus(change: keyof typeof changes, variables: Variables): Promise<void> {
  const { send, isDone, success, error } = changes[change];
  const isSamePlayer = rememberPlayer();
  const outcome = await send(variables).then(() => 'done', outcomeOf);
  const [page] = await Promise.allSettled([
    reloadPromoPageBonuses(),
    reloadActiveUserBonuses(),
    useProfile.getState().loadProfile(),
  ]);
  if (!isSamePlayer()) return;

  const status = page.status === 'fulfilled' ? statusIn(page.value, variables.userBonusId) : undefined;
  if (outcome === 'done' || isDone(status)) showToastSuccess(t(success));
  // A slow server may still carry out a request that it has not answered.
  else if (outcome === 'unanswered') showToastWarning(t('promo:changeUnknown'));
  else showToastError(t(error));
}

const statusIn = ({ activeUserBonuses, endedUserBonuses }: PromoPage, userBonusId: number): Status =>
  [...activeUserBonuses, ...endedUserBonuses].find(({ id }) => id === userBonusId)?.status;

/**
 * The actions on a player's bonus. The lock belongs to the bonus, so it also holds when the details are closed and
 * opened again.
 */
export function useBonusChange({ id, bonusId }: Pick<UserBonus, 'id' | 'bonusId'>) {
  const { isRunning, run } = usePressLock(`bonus-${id}`);
  const start = (change: keyof typeof changes) => () => {
    if (bonusId) void run(() => changeBonus(change, { bonusId, userBonusId: id }));
  };
  return { isRunning, apply: start('apply'), cancel: start('cancel') };
}
