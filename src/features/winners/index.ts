export { WinnersPane, WinnersPaneSkeleton } from './pane/WinnersPane';
export { WinnersTable, WinnersTablePlaceholder } from './table/WinnersTable';
