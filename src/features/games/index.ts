export { GameScreen } from './game-page/GameScreen';
export { ProviderScreen } from './providers/ProviderScreen';
