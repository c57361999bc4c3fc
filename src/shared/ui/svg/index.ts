export { ServerPicture, type ServerPictureProps } from './ServerPicture';
export { SvgUriColored, type SvgUriColoredProps } from './SvgUriColored';
export { getCachedSvg, prefetchSvg } from './svgCache';
