import { BannerCarousel, BannerCarouselSkeleton, useBannersByIdSuspense } from '@/entities/banner';
import type { SectionKind, SectionProps } from './SectionFrame';

const Banners = ({ section: { bannerIds } }: SectionProps) => (
  <BannerCarousel banners={useBannersByIdSuspense(bannerIds ?? [])} />
);

export const BannersSection: SectionKind = {
  name: 'CmsBannersSection',
  Content: Banners,
  Skeleton: BannerCarouselSkeleton,
  isEmpty: ({ bannerIds }) => !bannerIds?.length,
};
