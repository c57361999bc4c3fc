export { SvgUriColored, type SvgUriColoredProps } from './SvgUriColored';
export { prefetchSvg } from './svgCache';
