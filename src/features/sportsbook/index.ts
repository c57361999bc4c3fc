export { ExchangeScreen } from './exchange/ExchangeScreen';
export { SportScreen } from './SportScreen';
export { TopEvents } from './top-events/TopEvents';
