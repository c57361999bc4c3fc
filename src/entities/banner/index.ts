export { BannersByIdDocument } from './api/banners.content';
export { BannerCarousel, BannerCarouselSkeleton, BannerCarouselType } from './ui/BannerCarousel';
export {
  BANNER_CACHE_EXPIRATION_TIME,
  BANNER_CACHE_KEY,
  BANNER_CACHE_TIME_KEY,
  type Banner,
  useBannerStore,
  useBanners,
} from './useBannerStore';
export { useBannersByIdSuspense } from './useBannersByIdSuspense';
