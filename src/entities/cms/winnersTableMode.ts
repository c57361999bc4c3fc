/** The tables of winners between which an editor chooses. */
export const WinnersTableMode = {
  NOW_WIN: 'NOW_WIN',
  BEST_ODDS: 'BEST_ODDS',
  TOP_WINNERS: 'TOP_WINNERS',
} as const;

/** @public */
export const WINNERS_TABLE_MODE_OPTIONS = [
  { label: 'Now Win', value: WinnersTableMode.NOW_WIN },
  { label: 'Best Odds', value: WinnersTableMode.BEST_ODDS },
  { label: 'Top Winners', value: WinnersTableMode.TOP_WINNERS },
] as const;
