// The kit's public index. It names every member, so that a bundle loads a component when it is first used.
export { Button, ButtonType } from './button';
export { SkeletonProvider } from './skeleton';
export { COLORS, Typography } from './theme';
