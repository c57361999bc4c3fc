export { SvgUriColored, type SvgUriColoredProps } from './SvgUriColored';
export { getCachedSvg, prefetchSvg } from './svgCache';
