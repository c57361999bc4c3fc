import { BonusStatus, BonusType, type PromoPageItem } from '@/entities/bonus';

type Reading = Pick<PromoPageItem, 'status' | 'type' | 'deposit'> & { isAuth: boolean };

/** The status whose text a bonus shows: the server does not have one for every status. */
export function getContentStatus({ status, type, deposit, isAuth }: Reading): PromoPageItem['status'] {
  if (!isAuth && type === BonusType.WELCOME) return BonusStatus.AVAILABLE;
  if (status !== BonusStatus.AWAITING_FS) return status;
  return deposit ? BonusStatus.PENDING : BonusStatus.AVAILABLE;
}
