export { GameScreen } from './game-page/GameScreen';
export { GamesLobbyScreen } from './lobby/GamesLobbyScreen';
export { ProviderScreen } from './providers/ProviderScreen';
export { ProvidersScreen } from './providers/ProvidersScreen';
export { GameSearchResultsScreen } from './search/GameSearchResultsScreen';
export { GameSearchScreen } from './search/GameSearchScreen';
export { CasinoTabScreen } from './tabs/CasinoTabScreen';
export { CategoryGamesScreen } from './ui/CategoryGamesScreen';
