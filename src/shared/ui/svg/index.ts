export { ServerPicture } from './ServerPicture';
export { SvgUriColored } from './SvgUriColored';
export { loadSvg, prefetchSvg } from './svgCache';
