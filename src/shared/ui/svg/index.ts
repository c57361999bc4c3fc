export { ServerPicture } from './ServerPicture';
export { SvgUriColored } from './SvgUriColored';
export { getCachedSvg, prefetchSvg } from './svgCache';
