export { GameScreen } from './game-page/GameScreen';
