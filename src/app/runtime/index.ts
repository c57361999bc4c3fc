export { installLocaleFallbacks } from './localeFallbacks';
export { registerRoot } from './registerRoot';
export { installSettledResults } from './settledResults';
