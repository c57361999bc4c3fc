export { AutoplayCarousel } from './AutoplayCarousel';
