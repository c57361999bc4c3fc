export {
  SkeletonAvatar,
  SkeletonButton,
  SkeletonCard,
  SkeletonFormField,
  SkeletonGamesSlider,
  SkeletonImage,
  SkeletonItem,
  SkeletonProviders,
  SkeletonSlider,
  SkeletonText,
  SkeletonVerticalGames,
} from './presets';
export { Skeleton, SkeletonColor, SkeletonGroup, SkeletonShape } from './Skeleton';
export { SkeletonContainer } from './SkeletonContainer';
export { RestingSkeletons, SkeletonProvider, useSkeletonAnimation } from './SkeletonProvider';
