import { keepGood } from '@/shared/lib/keepGood';
import type { StatusText } from './bonusStatus';
import { type BonusContent, isPromoPageUserBonus, type PromoItem, type PromoLabel } from './model';

/** "USER": a bonus of the player; "PROMO": an offer. */
export type PromoItemKind = 'USER' | 'PROMO';

/** What the promo card and the details draw. Texts that the server left out are empty. */
export type PromoPageItem = ReturnType<typeof sharedFields> & {
  bonusType: PromoItemKind;
  title: string | null | undefined;
  /** The server's own word for the type: "Welcome", "Manual". */
  type: string | null | undefined;
  bonusId?: number | null;
  status?: StatusText;
  expiredAt?: string;
  canceledAt?: string;
  hideTimer?: boolean | null;
  wagerProgressPercent?: number | null;
  /** Minor units. */
  wageredAmount?: number;
  /** Minor units. */
  totalRequired?: number;
  /** Major units. */
  bonusAmount?: number;
  freespinStartCount: number | null;
  freespinCurrentCount: number | null;
  freespinGameIds: number[];
  freespinsCount: number | null;
  loggedOutButtonText: string;
  loggedOutRedirectUrl: string;
  loggedOutRedirectMobileAppUrl: string;
  fullBioHeader: string;
};

const sharedFields = (item: PromoItem) => ({
  id: item.id,
  text: item.shortBio ?? '',
  content: keepGood<BonusContent>(item.content),
  labels: keepGood<PromoLabel>(item.labels),
  imageUrl: item.image?.url ?? '',
  teaserButtonName: item.teaserButtonName ?? '',
  teaserActiveButtonName: item.teaserActiveButtonName ?? '',
  availableButtonName: item.availableButtonName ?? '',
  buttonLabel: item.buttonText ?? '',
  href: item.redirectUrl ?? '',
  mobileHref: item.redirectMobileAppUrl ?? '',
  rulesUrl: item.rulesUrl ?? '',
  appDeeplinkRulesUrl: item.appDeeplinkRulesUrl ?? '',
  fullBio: item.fullBio ?? '',
  rulesText: item.rulesText ?? '',
  /** The bonus asks for a deposit. */
  deposit: !!item.minDeposit,
});

export function mapPromoPageItem(item: PromoItem): PromoPageItem {
  if (!isPromoPageUserBonus(item)) {
    return {
      ...sharedFields(item),
      bonusType: 'PROMO',
      title: item.name,
      type: item.type,
      freespinStartCount: null,
      freespinCurrentCount: null,
      freespinGameIds: [],
      freespinsCount: null,
      loggedOutButtonText: item.loggedOutButtonText ?? '',
      loggedOutRedirectUrl: item.loggedOutRedirectUrl ?? '',
      loggedOutRedirectMobileAppUrl: item.loggedOutRedirectMobileAppUrl ?? '',
      fullBioHeader: '',
    };
  }
  const { wagerProgress, freespinBonusBalance } = item;
  const spins = item.casinoSettings?.freespinSettings;
  return {
    ...sharedFields(item),
    bonusType: 'USER',
    title: item.bonusName ?? '',
    type: item.bonusType ?? '',
    bonusId: item.bonusId,
    status: item.status,
    expiredAt: item.expiredAt ?? undefined,
    canceledAt: item.canceledAt ?? undefined,
    hideTimer: item.hideTimer,
    wagerProgressPercent: wagerProgress?.percentage,
    wageredAmount: wagerProgress?.wageredAmount ?? undefined,
    totalRequired: wagerProgress?.totalRequired ?? undefined,
    bonusAmount: item.bonusAmount ?? undefined,
    freespinStartCount: freespinBonusBalance?.freespinStartCount ?? null,
    freespinCurrentCount: freespinBonusBalance?.freespinCurrentCount ?? null,
    freespinGameIds: keepGood(spins?.gameIds),
    freespinsCount: spins?.freespinsCount ?? null,
    loggedOutButtonText: '',
    loggedOutRedirectUrl: '',
    loggedOutRedirectMobileAppUrl: '',
    fullBioHeader: item.fullBioHeader ?? '',
  };
}
