export { CasinoBetScreen } from './CasinoBetScreen';
export { TransactionsHistoryScreen } from './TransactionsHistoryScreen';
