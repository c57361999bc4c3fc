import { PromoList, PromoListSkeleton } from '../bonuses/PromoList';
import type { SectionKind } from './SectionFrame';

export const BonusesSection: SectionKind = {
  name: 'CmsBonusesSection',
  Content: PromoList,
  Skeleton: PromoListSkeleton,
};
