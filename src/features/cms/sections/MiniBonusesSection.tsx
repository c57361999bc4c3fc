import { MiniBonusesList, MiniBonusesPlaceholder } from '../bonuses/MiniBonusesList';
import type { SectionKind } from './SectionFrame';

export const MiniBonusesSection: SectionKind = {
  name: 'CmsMiniBonusesSection',
  Content: MiniBonusesList,
  Skeleton: MiniBonusesPlaceholder,
};
